import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { getActiveDrivings } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { DRIVING_STATUSES } from '@/base/rents';
import { useAnswer } from '@/shared/useAnswer';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { setRentIsWait, setVehicleID } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

const NONE: ActiveDriving[] = [];

/** The customer's rents, without those in which they only help to drive. Guests have some once they have signed in. */
export function useOwnRents(): ActiveDriving[] {
  const store = useStore<RootState>();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { answer: rents = NONE } = useAnswer(() => getOwnRents(isAuthorized), [isAuthorized]);

  // A sign-in leads home, so that no car is in hand yet: the ways back to the rent lead to this one.
  useEffect(() => {
    const [rent] = rents;
    if (!rent || store.getState().profile.vehicleID) return;
    store.dispatch(setVehicleID(rent.vehicle_id));
    if (WAITING.includes(rent.status_session?.[0])) store.dispatch(setRentIsWait());
  }, [rents, store]);

  return rents;
}

const WAITING: unknown[] = [DRIVING_STATUSES.CREATED, DRIVING_STATUSES.WAIT_START];

async function getOwnRents(isAuthorized: boolean) {
  if (!isAuthorized) return NONE;
  const rents = await getActiveDrivings();
  return isGoodAnswer(rents) ? rents.filter(({ isAdditionalDriver }) => !isAdditionalDriver) : rents;
}
