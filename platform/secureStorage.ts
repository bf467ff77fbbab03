import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { SecureStorage } from './secureStorage.types';

/** Secrets, encrypted by the system's keychain or keystore. Keys take letters, digits, ".", "-" and "_". */
export const secureStorage: SecureStorage = {
  read: (key) => getItemAsync(key),
  // iOS may start the application for a push message while the phone is locked.
  write: (key, value) => setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  remove: (key) => deleteItemAsync(key),
};
