import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
  type PermissionResponse,
} from 'expo-tracking-transparency';

import type { Tracking } from './tracking.types';

function translate({ granted, status }: PermissionResponse) {
  if (granted) return 'granted';
  return status === 'undetermined' ? 'askable' : 'refused';
}

export const tracking: Tracking = {
  getPermission: async () => translate(await getTrackingPermissionsAsync()),
  requestPermission: async () => translate(await requestTrackingPermissionsAsync()),
};
