import type { AppDispatch } from '../RootState';
import { clearRentIsGoing, clearRentIsWait, clearSessionID, clearVehicleID } from './profileSlice';

/** The rent in hand is no more. */
export const forgetRent = () => (dispatch: AppDispatch) => {
  for (const forget of [clearRentIsGoing, clearRentIsWait, clearVehicleID, clearSessionID])
    dispatch(forget());
};
