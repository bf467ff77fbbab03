import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import type { VehicleId } from '@/api/VehicleId';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';

import { getOwnRents } from './getOwnRents';

/** What has been and will be paid for the customer's car, month by month. */
export function useScheduledPayments() {
  const vehicleID = useAppSelector(({ profile }) => profile.vehicleID);
  const { answer: payments, ...rest } = useAnswer(() => loadPayments(vehicleID), [vehicleID]);
  return { payments, ...rest };
}

async function loadPayments(vehicleID: VehicleId) {
  if (vehicleID) return getPaymentInfo(vehicleID);
  // Who has just signed in may have a rent that is not in hand yet.
  const rents = await getActiveDrivings();
  if (!isGoodAnswer(rents)) return rents;
  const [rent] = getOwnRents(rents);
  return rent ? getPaymentInfo(rent.vehicle_id) : [];
}
