import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getPaymentInfo } from '@/api/payments';
import { setVehicleID } from '@/store/profile/profileSlice';
import type { AppDispatch, RootState } from '@/store/RootState';

import { getOwnRents } from './getOwnRents';

/**
 * Whoever has just signed in may have a rent, but no car in hand yet. Nobody shall think that nothing is due for it,
 * and the drive screen, which follows a payment, needs the car too.
 */
export const loadScheduledPayments = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { vehicleID } = getState().profile;
  if (vehicleID) return getPaymentInfo(vehicleID);

  const rents = await getActiveDrivings();
  if (!isGoodAnswer(rents)) return rents;
  const [rent] = getOwnRents(rents);
  if (!rent) return [];
  dispatch(setVehicleID(rent.vehicle_id));
  return getPaymentInfo(rent.vehicle_id);
};
