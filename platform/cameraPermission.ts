/*
 * Reads and requests camera access through VisionCamera; only the status 'authorized' counts as
 * granted, so an undecided one does not.
 */
import { Linking } from 'react-native';
import { VisionCamera } from 'react-native-vision-camera';

import type { CameraPermission } from './cameraPermission.types';

export const cameraPermission: CameraPermission = {
  isGranted: async () => VisionCamera.cameraPermissionStatus === 'authorized',
  request: () => VisionCamera.requestCameraPermission(),
  openSettings: () => void Linking.openSettings(),
};
