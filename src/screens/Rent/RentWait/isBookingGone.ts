import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';

/** Whether the service says that the customer has no rent of this car. False when it can't be asked. */
export async function isBookingGone(vehicleID: VehicleId): Promise<boolean> {
  const rents = await getActiveDrivings();
  return isGoodAnswer(rents) && rents.every(({ vehicle_id }) => vehicle_id !== vehicleID);
}
