import { createAction } from '@reduxjs/toolkit';

import { initialState } from '../rootReducer';
import type { RootState } from '../RootState';
import type { PersistedState } from './createStateStorage';

export const stateRestored = createAction<Partial<PersistedState>>('persistence/stateRestored');

/** Lays the stored fields over the initial ones. A slice that has changed since the start keeps its change. */
export function restoreState(state: RootState, stored: Partial<PersistedState>): RootState {
  const isUntouched = (name: string) =>
    state[name as keyof RootState] === initialState[name as keyof RootState];
  const slices = Object.entries(stored)
    .filter(([name, slice]) => isUntouched(name) && typeof slice === 'object')
    .map(([name, slice]) => [name, { ...state[name as keyof RootState], ...slice }]);
  return { ...state, ...Object.fromEntries(slices) };
}
