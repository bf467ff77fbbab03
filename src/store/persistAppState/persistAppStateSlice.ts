/*
 * A one-way flag: it starts as false, the one action handled here replaces the state with true,
 * and this reducer has no case that takes it back.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { actionTypes } from '../actionTypes';
import { become } from '../cases';

/** What stays true for this installation, whoever is signed in. */
export type PersistAppState = { isOnboardingViewed: boolean };

const persistAppStateInitialState: PersistAppState = { isOnboardingViewed: false };

export const setOnboardingViewed = createAction(actionTypes.SET_ONBOARDING_VIEWED);

export const persistAppStateReducer = createReducer(persistAppStateInitialState, (builder) =>
  builder.addCase(setOnboardingViewed, become({ isOnboardingViewed: true })),
);
