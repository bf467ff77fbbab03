import { useMemo } from 'react';
import { useCameraDevice as useDevice } from 'react-native-vision-camera';

import type { CameraDevice, CameraPosition } from './Camera.types';
import { getLens } from './getLens';

/** What the camera of a position can do; `undefined` when there is none. */
export function useCameraDevice(position: CameraPosition): CameraDevice | undefined {
  const device = useDevice(position, getLens(position));
  // Stable, so that screens can tell a change of camera.
  return useMemo(
    () =>
      device && {
        supportsFocus: device.supportsFocusMetering,
        hasFlash: device.hasFlash,
        hasTorch: device.hasTorch,
      },
    [device],
  );
}
