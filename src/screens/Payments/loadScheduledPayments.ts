import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { takeCarInHand } from '@/shared/rents/takeCarInHand';
import type { AppDispatch, RootState } from '@/store/RootState';

/**
 * The payments for the car in hand. Whoever has just signed in has none yet, and whoever drives somebody else's doesn't
 * pay for it: neither shall think that nothing is due for their own.
 */
export const loadScheduledPayments = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const answer = await getActiveDrivings();
  if (!isGoodAnswer(answer) && !getState().profile.vehicleID) return answer;
  const rents = isGoodAnswer(answer) ? answer : [];
  dispatch(takeCarInHand(rents));

  const { vehicleID } = getState().profile;
  const isForeign = rents.some((rent) => rent.vehicle_id === vehicleID && rent.isAdditionalDriver);
  const paidID = isForeign ? getOwnRents(rents)[0]?.vehicle_id : vehicleID;
  return paidID ? getPaymentInfo(paidID) : [];
};
