/*
 * Describes the browser with fixed texts and the application's configuration, and keeps a made-up
 * id in `localStorage`.
 */
import Constants from 'expo-constants';

import type { Device } from './device.types';
import { uuidByName } from './digests';
import { randomId } from './randomId';
import { settings } from './settings';

const ID_KEY = 'deviceId';

export const device: Device = {
  platform: 'web',
  systemName: 'Browser',
  systemVersion: '1',
  manufacturer: 'Browser',
  brand: 'Browser',
  model: 'Browser',
  appName: Constants.expoConfig?.name ?? '',
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  packageName: settings.GOOGLE_PLAY_ID,
  getName: async () => 'Browser',
  async getId() {
    // The random id is hashed only once; later calls find the stored UUID and write it back
    // unchanged.
    const id = localStorage.getItem(ID_KEY) ?? uuidByName(randomId());
    localStorage.setItem(ID_KEY, id);
    return id;
  },
};
