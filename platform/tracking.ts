import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
  type PermissionResponse,
} from 'expo-tracking-transparency';

import { foreground } from './foreground';
import type { Tracking } from './tracking.types';

function translate({ granted, status }: PermissionResponse) {
  if (granted) return 'granted';
  return status === 'undetermined' ? 'askable' : 'refused';
}

/** iOS asks only over an active application: at a start, or behind another question, it would keep silent. */
const untilActive = () =>
  new Promise<void>((goOn) => {
    if (foreground.getState() === 'active') return goOn();
    const stop = foreground.onChange((state) => {
      if (state !== 'active') return;
      stop();
      goOn();
    });
  });

export const tracking: Tracking = {
  getPermission: async () => translate(await getTrackingPermissionsAsync()),
  async requestPermission() {
    await untilActive();
    return translate(await requestTrackingPermissionsAsync());
  },
};
