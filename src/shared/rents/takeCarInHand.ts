import type { ActiveDriving } from '@/api/driving';
import { DRIVING_STATUSES } from '@/base/rents';
import { setRentIsWait, setVehicleID } from '@/store/profile/profileSlice';
import type { AppDispatch, RootState } from '@/store/RootState';

import { getOwnRents } from './getOwnRents';

/** Their page also leads on to the inspection of a car that is being taken over. */
const WAITING: unknown[] = [DRIVING_STATUSES.CREATED, DRIVING_STATUSES.WAIT_START, DRIVING_STATUSES.CHECKING];

/** A sign-in leads home, so that no car is in hand yet. The drive screen and what is due belong to one: the first. */
export const takeCarInHand =
  (rents: ActiveDriving[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const [rent] = getOwnRents(rents);
    if (!rent || getState().profile.vehicleID) return;
    dispatch(setVehicleID(rent.vehicle_id));
    if (WAITING.includes(rent.status_session?.[0])) dispatch(setRentIsWait());
  };
