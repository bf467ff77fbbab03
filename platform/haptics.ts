import { ImpactFeedbackStyle, impactAsync, notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import { Vibration } from 'react-native';

import type { Haptics } from './haptics.types';

const ignore = () => undefined;

export const haptics: Haptics = {
  lightImpact: () => void impactAsync(ImpactFeedbackStyle.Light).catch(ignore),
  success: () => void notificationAsync(NotificationFeedbackType.Success).catch(ignore),
  warning: () => void notificationAsync(NotificationFeedbackType.Warning).catch(ignore),
  error: () => void notificationAsync(NotificationFeedbackType.Error).catch(ignore),
  vibrate: (milliseconds) => Vibration.vibrate(milliseconds),
};
