/*
 * Plays the permission from one trait: asking changes nothing, and opening the settings only
 * leaves a record.
 */
import { browserPhone } from './browserPhone';
import type { CameraPermission } from './cameraPermission.types';

export const cameraPermission: CameraPermission = {
  isGranted: async () => browserPhone.traits.allowsCamera,
  request: async () => browserPhone.traits.allowsCamera,
  openSettings: () => void browserPhone.opened.push('settings'),
};
