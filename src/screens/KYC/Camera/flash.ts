import type { CameraDevice } from '@platform/Camera.types';

export type FlashMode = 'off' | 'on' | 'torch';

type Abilities = Pick<CameraDevice, 'hasFlash' | 'hasTorch'>;

/** The mode after a press: off, flash, torch, and around again, without what the camera lacks. */
export function getNextFlash(mode: FlashMode, { hasFlash, hasTorch }: Abilities): FlashMode {
  if (mode === 'off' && hasFlash) return 'on';
  if (mode !== 'torch' && hasTorch) return 'torch';
  return 'off';
}

/** The mode on another camera: without a torch, its flash has to do. */
export function keepFlash(mode: FlashMode, { hasFlash, hasTorch }: Abilities): FlashMode {
  if (mode !== 'torch' || hasTorch) return mode;
  return hasFlash ? 'on' : 'off';
}
