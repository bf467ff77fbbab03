/*
 * Works through effects around two flags in the state: a requested setup leads to the permission
 * question, and enabled messages lead to listening for new tokens. Messages are enabled on
 * mounting, on a sign-in, or after the question has been put. Errors while enabling or asking are
 * swallowed, so they go no further than this component.
 */
import { useEffect, useEffectEvent } from 'react';

import { isProductionEnvironment } from '@/base/environment';
import { retrieveAndSendFcmToken } from '@/session/retrieveAndSendFcmToken';
import {
  selectIsFirebaseEnabled,
  setFirebaseEnabled,
  setFirebaseSetupStarted,
} from '@/store/appState/appStateSlice';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { getFirebaseToken, retrieveFirebaseTokenAndSave } from '@packages/analytics';
import { device } from '@platform/device';
import { push } from '@platform/push';

const AUTHORISED = 1;
const ignore = () => undefined;
const isAllowed = async () => (await push.getPermission()) === AUTHORISED;

/** Turns push messages on, and keeps the backend informed of this phone's push token. Draws nothing. */
export function FirebaseHandler() {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const isFirebaseEnabled = useAppSelector(selectIsFirebaseEnabled);
  const isFirebaseSetupRequested = useAppSelector(({ appState }) => appState.isFirebaseSetupRequested);

  // As an effect event it needs no place in the dependency lists, so the effects below run on
  // mounting and when their own flags change, not after every render.
  const enableIfAllowed = useEffectEvent(async () => {
    // Only iOS delivers nothing before the customer has agreed.
    if (device.platform !== 'ios' || (await isAllowed())) dispatch(setFirebaseEnabled());
  });

  const askPermission = useEffectEvent(async () => {
    // If the request throws, `finally` still reports the setup as started, but the error leaves
    // the function and the last two steps are skipped.
    try {
      if (!(await isAllowed())) await push.requestPermission();
    } finally {
      dispatch(setFirebaseSetupStarted()); // the greeting goes on, whatever the answer
    }
    await getFirebaseToken();
    dispatch(setFirebaseEnabled());
  });

  useEffect(() => {
    if (isFirebaseSetupRequested) askPermission().catch(ignore);
  }, [isFirebaseSetupRequested]);

  useEffect(() => void enableIfAllowed().catch(ignore), []);

  // A sign-out turns the messages off, and they stay off until somebody signs in.
  useEffect(() => {
    if (isAuthorized) enableIfAllowed().catch(ignore);
  }, [isAuthorized]);

  useEffect(() => {
    if (!isFirebaseEnabled) return;
    if (!isProductionEnvironment) push.subscribeTopic('VCT_developers').catch(ignore);
    // What `onTokenRefresh` returns serves as the effect's cleanup, run when the flag changes or
    // the component goes.
    return push.onTokenRefresh(keepNewToken);
  }, [isFirebaseEnabled]);

  return null;
}

/**
 * Reads the state when the token is refreshed, not when the listener was added, so a sign-in or
 * sign-out in between counts.
 */
function keepNewToken() {
  const { token } = getRootAppState().auth;
  if (token) void retrieveAndSendFcmToken(token, 'onTokenRefresh');
  else retrieveFirebaseTokenAndSave().catch(ignore);
}
