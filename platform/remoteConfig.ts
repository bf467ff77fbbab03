/*
 * Wraps Firebase Remote Config. `getText` doesn't wait for the network, so newly fetched values
 * show only after `fetchAndActivate`.
 */
import { fetchAndActivate, getRemoteConfig, getString } from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './remoteConfig.types';

export const remoteConfig: RemoteConfig = {
  async setMinimumFetchInterval(milliseconds) {
    const config = getRemoteConfig();
    // The spread keeps the other settings as they are.
    config.settings = { ...config.settings, minimumFetchIntervalMillis: milliseconds };
  },
  fetchAndActivate: async () => void (await fetchAndActivate(getRemoteConfig())),
  getText: (key) => getString(getRemoteConfig(), key),
};
