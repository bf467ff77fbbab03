import type { FreedomDealership } from '@/api/dealerships';
import { getDistanceFromLatLonInKm } from '@/base/maps';
import type { Coordinates } from '@platform/position.types';

/** A dealership on the map, and how many kilometres away it is. */
export type NearDealership = FreedomDealership & { location: Coordinates; distance: number };

/** Which cars count: those in stock, or those to be ordered ahead. */
export type Stock = 'vehicles_count' | 'vehicles_count_preorder';

/** To a tenth of a kilometre. */
export const distanceInKmBetweenEarthCoordinates = (from: Coordinates, to: Coordinates): number =>
  Math.round(getDistanceFromLatLonInKm(from.latitude, from.longitude, to.latitude, to.longitude) * 10) / 10;

/** The nearest first. A dealership whose place is unknown can be neither shown nor reached. */
export function sortDC(dealerships: FreedomDealership[], origin: Coordinates): NearDealership[] {
  return dealerships
    .flatMap((dealership) => {
      if (!dealership.loc) return [];
      const [longitude, latitude] = dealership.loc.coordinates;
      const location = { latitude, longitude };
      const distance = distanceInKmBetweenEarthCoordinates(origin, location);
      return [{ ...dealership, location, distance }];
    })
    .sort((one, other) => one.distance - other.distance);
}

export const hasCars = ({ details }: FreedomDealership, stock: Stock): boolean => (details?.[stock] ?? 0) > 0;

export const filterDCWithCount = <Dealership extends FreedomDealership>(list: Dealership[], stock: Stock) =>
  list.filter((dealership) => hasCars(dealership, stock));
