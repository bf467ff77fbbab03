/*
 * Texts come straight from the `remoteConfig` trait, so the interval and fetching do nothing.
 */
import { browserPhone } from './browserPhone';
import type { RemoteConfig } from './remoteConfig.types';

export const remoteConfig: RemoteConfig = {
  setMinimumFetchInterval: async () => undefined,
  fetchAndActivate: async () => undefined,
  getText: (key) => browserPhone.traits.remoteConfig[key] ?? '',
};
