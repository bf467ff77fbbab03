import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraPosition = 'back' | 'front';

export type CameraDevice = { supportsFocus: boolean; hasFlash: boolean; hasTorch: boolean };

/** A new file: `path` is for reading it, `uri` for showing it. */
export type CameraPhoto = { path: string; uri: string };

export type CameraHandle = {
  takePhoto(options: { flash: 'on' | 'off' }): Promise<CameraPhoto>;
  /** Takes a point of the view. Rejects when the camera cannot focus there. */
  focus(point: { x: number; y: number }): Promise<void>;
};

export type CameraProps = {
  ref?: Ref<CameraHandle>;
  position: CameraPosition;
  /** An inactive camera keeps its last picture and is free for other applications. */
  isActive: boolean;
  isTorchOn?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The camera can take photos; called again after a change of `position`. */
  onInitialized?: () => void;
};
