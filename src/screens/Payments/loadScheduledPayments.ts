import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { takeCarInHand } from '@/shared/rents/takeCarInHand';
import type { AppDispatch, RootState } from '@/store/RootState';

/**
 * The payments for the car in hand. Where the customer has no rent of their own for it, or none any more, their first
 * own rent counts: nobody shall think that nothing is due.
 */
export const loadScheduledPayments = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const rents = await getActiveDrivings();
  if (!isGoodAnswer(rents)) return rents;
  dispatch(takeCarInHand(rents));

  const { vehicleID } = getState().profile;
  const ownRents = getOwnRents(rents);
  const rent = ownRents.find(({ vehicle_id }) => vehicle_id === vehicleID) ?? ownRents[0];
  return rent ? getPaymentInfo(rent.vehicle_id) : [];
};
