/*
 * Hands the handler to React Native's back press event; the returned function removes that
 * subscription.
 */
import { BackHandler } from 'react-native';

import type { OnBackKey } from './onBackKey.types';

export const onBackKey: OnBackKey = (handler) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
