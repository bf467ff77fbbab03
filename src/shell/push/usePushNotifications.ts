/*
 * Foreground messages pass through `takeMessage`, which looks up the message's action, opens a
 * route or reloads data for it, and, unless the action is silent, keeps the message for display
 * and fades it in over a second. The subscription is made once per mount; while the session is
 * locked, the whole handling waits for the unlock. Hiding a message or signing out empties the
 * state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { isLocked } from '@/session/isLocked';
import { whenUnlocked } from '@/session/whenUnlocked';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import type { PushMessage } from '@platform/push.types';

import { foregroundActions } from './foregroundActions';
import {
  backgroundNotificationListener,
  foregroundMessageListener,
  initialNotificationListener,
} from './notificationListeners';
import { openCheckOutcome } from './openCheckOutcome';

const FADE = { duration: 1000 };

/** Acts on push messages, and gives the one that the customer has not hidden yet. */
export function usePushNotifications() {
  const dispatch = useAppDispatch();
  const [pushNotificationData, setPushNotificationData] = useState<PushMessage | null>(null);
  const opacity = useSharedValue(0);

  const takeMessage = useEffectEvent((message: PushMessage) => {
    // A missing or unknown action ends in `{}`: no route, nothing to reload and not silent, so the
    // message is simply shown.
    const { route, reload = [], isSilent } = foregroundActions[message.data?.action ?? ''] ?? {};
    if (route) whenUnlocked(() => openCheckOutcome(route));
    for (const fetch of reload) void dispatch(fetch());
    if (isSilent) return;
    opacity.set(withTiming(1, FADE));
    setPushNotificationData(message);
  });

  useEffect(() => {
    const stopForeground = foregroundMessageListener((message) => {
      // Guests get messages too, and `whenUnlocked` is for customers only.
      if (isLocked()) whenUnlocked(() => takeMessage(message));
      else takeMessage(message);
    });
    const stopBackground = backgroundNotificationListener();
    void initialNotificationListener();
    return () => {
      stopForeground();
      stopBackground();
    };
  }, []);

  // A message that a customer leaves behind may be about them.
  const isSignedIn = useAppSelector(selectIsAuthorized);
  // The cleanup does the work: it runs when `isSignedIn` goes from true to false, and at unmount.
  // A guest's message survives a sign-in, since that render left no cleanup.
  useEffect(() => (isSignedIn ? () => setPushNotificationData(null) : undefined), [isSignedIn]);

  function clearPushNotificationData() {
    opacity.set(withTiming(0, FADE));
    setPushNotificationData(null);
  }

  return { pushNotificationData, opacity, onHideButtonPress: clearPushNotificationData };
}
