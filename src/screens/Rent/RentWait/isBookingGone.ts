import type { Answer } from '@/api/answers';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';

/** Whether the service says that the customer has no rent of this car. False when it could not be asked. */
export const isBookingGone = (rents: Answer<ActiveDriving[]>, vehicleID: VehicleId) =>
  isGoodAnswer(rents) && rents.every(({ vehicle_id }) => vehicle_id !== vehicleID);
