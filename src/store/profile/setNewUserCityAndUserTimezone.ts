/*
 * Moves the customer to another city: the backend is asked first if somebody is signed in, then
 * city and time zone are stored together.
 */
import { setUserRegion } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { USER_COUNTRY } from '@/base/accounts';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setUserCity, setUserTimezone } from './profileSlice';

/** A signed-in customer moves only when the backend agrees. */
export const setNewUserCityAndUserTimezone = createAppAsyncThunk(
  'profile/setNewUserCityAndUserTimezone',
  async ({ city, timeZone }: { city: string; timeZone: number }, { dispatch, getState }) => {
    if (getState().auth.isAuthorized) {
      const answer = await setUserRegion(USER_COUNTRY.RUSSIA, city);
      // Without an explicit `success: true` neither value changes, so the old city keeps its time
      // zone.
      if (!isGoodAnswer(answer) || answer.success !== true) return;
    }
    dispatch(setUserCity(city));
    dispatch(setUserTimezone(timeZone));
  },
);
