import { FUEL_TYPES } from '@/base/cars';

/** The locale key of a fuel's name. Every petrol is just petrol; an unknown fuel is its own key. */
export function getFuelName(fuelType = ''): string {
  const type = fuelType.toLowerCase();
  if (type === FUEL_TYPES.DIESEL) return 'gas_diesel';
  return PETROLS.has(type) ? 'gas_petrol' : fuelType;
}

const PETROLS = new Set<string>([FUEL_TYPES.GASOLINE_92, FUEL_TYPES.GASOLINE_95, FUEL_TYPES.GASOLINE_98]);
