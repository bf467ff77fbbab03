import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import { takeCarInHand } from '@/shared/rents/takeCarInHand';
import type { AppDispatch, RootState } from '@/store/RootState';

/** Whoever has just signed in has no car in hand yet, and shall not think that nothing is due for it. */
export const loadScheduledPayments = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getState().profile.vehicleID) {
    const rents = await getActiveDrivings();
    if (!isGoodAnswer(rents)) return rents;
    dispatch(takeCarInHand(rents));
  }
  const { vehicleID } = getState().profile;
  return vehicleID ? getPaymentInfo(vehicleID) : [];
};
