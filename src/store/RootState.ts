import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import type { reduceSlices } from './rootReducer';

/** What more than one screen knows. `persistedSlices` outlive a restart, `rootReducer` says what a sign-out leaves. */
export type RootState = ReturnType<typeof reduceSlices>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
