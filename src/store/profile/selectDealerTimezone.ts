import { findCity } from '../appState/findCity';
import type { RootState } from '../RootState';
import { selectUserTimezone } from './profileSlice';

/**
 * The hours from UTC of a dealership's city. A start draws the rent before it knows the cities: until then the customer's
 * own clock counts, which was the dealership's at the last visit.
 */
export const selectDealerTimezone = (state: RootState, city: string | undefined): number =>
  findCity(state, city)?.timeZone ?? selectUserTimezone(state);
