import { useAppSelector } from '@/store/useAppSelector';

/** The car in hand. Everything is absent while there is none. */
export function useVehicle() {
  const vehicle = useAppSelector((state) => state.zentrikReducer.vehicle);
  return {
    id: vehicle?.id,
    manufacturer: vehicle?.manufacturer,
    model: vehicle?.model,
    vin: vehicle?.vin,
    license: vehicle?.license,
    simId: vehicle && String(vehicle.sim_id),
  };
}
