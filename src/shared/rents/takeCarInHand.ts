import type { ActiveDriving } from '@/api/driving';
import { getRentPage } from '@/session/openRent';
import { setRentIsWait, setVehicleID } from '@/store/profile/profileSlice';
import type { AppDispatch, RootState } from '@/store/RootState';

import { getOwnRents } from './getOwnRents';

/** A sign-in leads home, so that no car is in hand yet. The drive screen and what is due belong to one: the first. */
export const takeCarInHand =
  (rents: ActiveDriving[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const [rent] = getOwnRents(rents);
    if (!rent || getState().profile.vehicleID) return;
    dispatch(setVehicleID(rent.vehicle_id));
    // The waiting page also leads on to the inspection of a car that is being taken over.
    const page = getRentPage(rent.status_session[0]);
    if (page && page !== 'RentGoing') dispatch(setRentIsWait());
  };
