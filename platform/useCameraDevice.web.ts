/*
 * Looks the camera up by its position in `browserPhone.traits`.
 */
import { browserPhone } from './browserPhone';
import type { CameraDevice, CameraPosition } from './Camera.types';

export const useCameraDevice = (position: CameraPosition): CameraDevice | undefined =>
  browserPhone.traits.cameras[position];
