/*
 * Describes the phone from Expo's constants, read once when the module loads, with an empty text
 * for what is unknown. Only the name and the id are asked for at each call.
 */
import * as Application from 'expo-application';
import * as Phone from 'expo-device';
import { Platform } from 'react-native';

import type { Device } from './device.types';
import { uuidByName } from './digests';
import { secureStorage } from './secureStorage';

const IOS_ID_KEY = 'deviceId';

// The vendor's id changes with a reinstall; the keychain, where it is kept, outlives one.
async function getIosId() {
  const stored = await secureStorage.read(IOS_ID_KEY);
  if (stored) return stored;

  // Without an id nothing is stored, so a later call tries again.
  const id = await Application.getIosIdForVendorAsync();
  if (!id) throw new Error('The phone gives no id before it is unlocked for the first time.');
  // Stored in lower case, so that the first call and later ones return the same text.
  await secureStorage.write(IOS_ID_KEY, id.toLowerCase());
  return id.toLowerCase();
}

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  systemName: Phone.osName ?? '',
  systemVersion: Phone.osVersion ?? '',
  manufacturer: Phone.manufacturer ?? '',
  brand: Phone.brand ?? '',
  model: Phone.modelName ?? '',
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  packageName: Application.applicationId ?? '',
  getName: async () => Phone.deviceName ?? '',
  // Android's id is no GUID; hashing it as a name gives one that is the same for the same id.
  getId: async () => (Platform.OS === 'ios' ? getIosId() : uuidByName(Application.getAndroidId())),
};
