import { actionTypes } from '../actionTypes';
import type { AppDispatch, RootState } from '../RootState';
import { findCity } from './findCity';

/** Asks the store for a city's hours from UTC, by default the customer's: `dispatch(…).payload`. */
export const getTimezoneUser =
  (city: string | null = null) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch({ type: actionTypes.GET_TIMEZONE_DC, payload: findCity(getState(), city)?.timeZone });
