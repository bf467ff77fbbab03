/*
 * Does nothing in the browser; each call simply resolves with no value.
 */
import type { FirebaseAnalytics } from './firebaseAnalytics.types';

export const firebaseAnalytics: FirebaseAnalytics = {
  setSessionTimeout: async () => undefined,
  setEnabled: async () => undefined,
  setUserId: async () => undefined,
};
