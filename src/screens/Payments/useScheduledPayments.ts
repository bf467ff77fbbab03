import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { takeCarInHand } from '@/shared/rents/takeCarInHand';
import { useAnswer } from '@/shared/useAnswer';
import type { AppDispatch, RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

/** What has been and will be paid for the customer's car, month by month. */
export function useScheduledPayments() {
  const dispatch = useAppDispatch();
  const { answer: payments, ...rest } = useAnswer(() => dispatch(loadScheduledPayments()), [dispatch]);
  return { payments, ...rest };
}

/**
 * The payments for the car in hand. Where the customer has no rent of their own for it, or none any more, their first
 * own rent counts: nobody shall think that nothing is due.
 */
const loadScheduledPayments = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const rents = await getActiveDrivings();
  if (!isGoodAnswer(rents)) return rents;
  dispatch(takeCarInHand(rents));

  const { vehicleID } = getState().profile;
  const ownRents = getOwnRents(rents);
  const rent = ownRents.find(({ vehicle_id }) => vehicle_id === vehicleID) ?? ownRents[0];
  return rent ? getPaymentInfo(rent.vehicle_id) : [];
};
