import { PermissionsAndroid, Platform } from 'react-native';

import type { StoragePermission } from './storagePermission.types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

// Android 11 and newer let every application write its own files there, and refuse to grant this right.
const isNeeded = Platform.OS === 'android' && Platform.Version < 30;

export const storagePermission: StoragePermission = {
  isGranted: async () => !isNeeded || PermissionsAndroid.check(PERMISSIONS.WRITE_EXTERNAL_STORAGE),
  request: async (reason) =>
    !isNeeded ||
    (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE, reason)) === RESULTS.GRANTED,
};
