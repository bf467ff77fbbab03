/*
 * Sends session, consent and user settings to Firebase, with every failure swallowed by `quietly`.
 */
import {
  getAnalytics,
  setAnalyticsCollectionEnabled,
  setSessionTimeoutDuration,
  setUserId,
} from '@react-native-firebase/analytics';

import type { FirebaseAnalytics } from './firebaseAnalytics.types';

/**
 * Starting from a resolved promise turns an error thrown at once, as by `getAnalytics`, into a
 * rejection that `catch` receives too.
 */
const quietly = (report: () => Promise<void>) =>
  Promise.resolve()
    .then(report)
    .catch(() => undefined);

export const firebaseAnalytics: FirebaseAnalytics = {
  setSessionTimeout: (milliseconds) => quietly(() => setSessionTimeoutDuration(getAnalytics(), milliseconds)),
  setEnabled: (isEnabled) => quietly(() => setAnalyticsCollectionEnabled(getAnalytics(), isEnabled)),
  setUserId: (id) => quietly(() => setUserId(getAnalytics(), id)),
};
