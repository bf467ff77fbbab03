/*
 * Names no store page, and takes the latest version from `browserPhone.traits`, or else the
 * application's own.
 */
import { browserPhone } from './browserPhone';
import { device } from './device';
import type { StoreVersion } from './storeVersion.types';

export const storeVersion: StoreVersion = {
  getPage: () => undefined,
  getLatest: async () => browserPhone.traits.storeVersion ?? device.appVersion,
};
