/*
 * Holds the token pair, the PIN digest and the customer's choices about unlocking. `login` serves
 * both the first sign-in and each refresh: it rewrites the three token fields and leaves the PIN
 * and its flags as they were. The remaining actions change one field each. No case here handles
 * sign-out; the reset comes from outside this reducer.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { PinDigest } from '@packages/pin';

import { actionTypes } from '../actionTypes';
import { become, storeIn } from '../cases';
import type { RootState } from '../RootState';

/**
 * Each part may be missing; the reducer turns a missing one into `null`.
 */
export type AuthTokens = {
  accessToken?: string | null;
  refreshToken?: string | null;
  expiresAt?: string | number | null;
};

export type AuthState = {
  token: string | null;
  refreshToken: string | null;
  /** When the access token expires, as the identity service wrote it. */
  expiresAt: string | number | null;
  /** True from the first token pair until sign-out. */
  isAuthorized: boolean;
  /** The digits themselves are kept nowhere. */
  pinCode: PinDigest | null;
  isFaceIdAccepted: boolean;
  /**
   * Starts true while `pinCode` is still `null`, so this flag alone does not tell that a PIN
   * exists.
   */
  isAuthWithPinCodeEnable: boolean;
  /** The customer has not been offered a PIN yet. */
  isFirstTimeAuthWithPinCode: boolean;
};

export const authInitialState: AuthState = {
  token: null,
  refreshToken: null,
  expiresAt: null,
  isAuthorized: false,
  pinCode: null,
  isFaceIdAccepted: false,
  isAuthWithPinCodeEnable: true,
  isFirstTimeAuthWithPinCode: true,
};

/** Stores a token pair: after signing in and after every refresh. */
export const login = createAction<AuthTokens>(actionTypes.AUTH_LOGIN);
/**
 * Takes the digest, not the digits. `actionLog` matches this action to hide its payload.
 */
export const setPinCode = createAction<PinDigest>(actionTypes.SET_PIN_CODE);
/**
 * Removes the digest only. The switches for PIN and face recognition keep their values.
 */
export const clearPinCode = createAction(actionTypes.CLEAR_PIN_CODE);
export const setFaceIdOn = createAction(actionTypes.FACE_ID_ON);
export const setFaceIdOff = createAction(actionTypes.FACE_ID_OFF);
export const setAuthWithPinCodeEnable = createAction(actionTypes.PIN_AUTH_ENABLE);
export const setAuthWithPinCodeDisable = createAction(actionTypes.PIN_AUTH_DISABLE);
export const setIsFirstAuthPinCodeDisable = createAction(actionTypes.FIRST_TIME_AUTH_DISABLE);

export const authReducer = createReducer(authInitialState, (builder) =>
  builder
    .addCase(login, (state, { payload }) => {
      // A missing part overwrites the old one: after `login({ accessToken: 'b' })` the
      // `refreshToken` is `null`, even if one was stored before. A refresh must therefore pass on
      // every part that is to be kept.
      state.token = payload.accessToken ?? null;
      state.refreshToken = payload.refreshToken ?? null;
      state.expiresAt = payload.expiresAt ?? null;
      // `createDialogFetch` reads this flag when an answer arrives and drops the answer if it is
      // false.
      state.isAuthorized = true;
    })
    .addCase(setPinCode, storeIn('pinCode'))
    .addCase(clearPinCode, become({ pinCode: null }))
    .addCase(setFaceIdOn, become({ isFaceIdAccepted: true }))
    .addCase(setFaceIdOff, become({ isFaceIdAccepted: false }))
    .addCase(setAuthWithPinCodeEnable, become({ isAuthWithPinCodeEnable: true }))
    .addCase(setAuthWithPinCodeDisable, become({ isAuthWithPinCodeEnable: false }))
    .addCase(setIsFirstAuthPinCodeDisable, become({ isFirstTimeAuthWithPinCode: false })),
);

export const selectIsAuthorized = (state: RootState) => state.auth.isAuthorized;
