/*
 * Starts each signal and lets the caller go on at once. A rejected promise ends in `ignore`, since
 * otherwise it would surface as an unhandled rejection.
 */
import { ImpactFeedbackStyle, impactAsync, notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import { Platform, Vibration } from 'react-native';

import type { Haptics } from './haptics.types';

const ignore = () => undefined;
/**
 * Also replaces short vibrations on an iPhone: 50 ms asked for there gives this tap.
 */
const tap = () => void impactAsync(ImpactFeedbackStyle.Light).catch(ignore);

export const haptics: Haptics = {
  lightImpact: tap,
  success: () => void notificationAsync(NotificationFeedbackType.Success).catch(ignore),
  warning: () => void notificationAsync(NotificationFeedbackType.Warning).catch(ignore),
  error: () => void notificationAsync(NotificationFeedbackType.Error).catch(ignore),
  // An iPhone vibrates for 400 ms, whatever it is told.
  vibrate: (milliseconds) =>
    Platform.OS === 'ios' && milliseconds < 400 ? tap() : Vibration.vibrate(milliseconds),
};
