/*
 * Hands a question to React Native's dialog, cancelable only when it carries an `onDismiss`.
 */
import { Alert } from 'react-native';

import type { Alert as AlertType } from './alert.types';

export const alert: AlertType = {
  show: ({ title, message, buttons, onDismiss }) =>
    Alert.alert(title, message, buttons, { cancelable: Boolean(onDismiss), onDismiss }),
};
