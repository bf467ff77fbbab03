import { USER_DEFAULT_REGION } from '@/base/regions';

import { actionTypes } from '../actionTypes';
import type { AppDispatch, RootState } from '../RootState';
import { findCity } from './findCity';

/** @public Asks the store for the map region of a city, by default the customer's: `dispatch(…).payload`. */
export const getLocationUserCity =
  (city: string | null = null, latitudeDelta = 0.1) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const [longitude, latitude] = findCity(getState(), city)?.loc?.coordinates ?? [
      USER_DEFAULT_REGION.longitude,
      USER_DEFAULT_REGION.latitude,
    ];
    const payload = { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta };
    return dispatch({ type: actionTypes.GET_LOCATION_USER_CITY, payload });
  };
