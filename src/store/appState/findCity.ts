import type { RootState } from '../RootState';

/** A city of the first region, by default the customer's own. */
export function findCity(state: RootState, name?: string | null) {
  const wanted = name || state.profile.userCity;
  return state.appState.availableRegions[0]?.cities?.find((city) => city.name === wanted);
}
