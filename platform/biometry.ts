import {
  authenticateAsync,
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

import type { Biometry } from './biometry.types';

export const biometry: Biometry = {
  async getKind() {
    if (!(await isEnrolledAsync())) return null;
    if (Platform.OS === 'android') return true;
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async authenticate(texts) {
    // The phone's passcode does not stand in for its owner: the application has a PIN for that.
    const result = await authenticateAsync({ ...texts, disableDeviceFallback: true });
    if (!result.success) throw new Error(result.error);
  },
};
