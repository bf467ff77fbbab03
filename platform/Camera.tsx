import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { Camera as NativeCamera, useCameraDevice, usePhotoOutput } from 'react-native-vision-camera';
import type { CameraRef } from 'react-native-vision-camera';

import type { CameraProps } from './Camera.types';
import { plainLens } from './plainLens';

export function Camera({ ref, position, isActive, isTorchOn = false, style, onInitialized }: CameraProps) {
  const device = useCameraDevice(position, plainLens);
  const photos = usePhotoOutput({ containerFormat: 'jpeg', qualityPrioritization: 'balanced' });
  const camera = useRef<CameraRef>(null);
  useImperativeHandle(
    ref,
    () => ({
      async takePhoto({ flash }) {
        const { filePath } = await photos.capturePhotoToFile({ flashMode: flash }, {});
        return { path: filePath, uri: `file://${filePath}` };
      },
      focus: async (point) => camera.current?.focusTo(point),
    }),
    [photos],
  );

  return (
    device && (
      <NativeCamera
        ref={camera}
        device={device}
        outputs={[photos]}
        isActive={isActive}
        torchMode={isActive && isTorchOn ? 'on' : 'off'}
        orientationSource="interface"
        // "auto" makes the front camera's live picture a mirror. Android would mirror its photos too, and nobody
        // could read a document on them.
        mirrorMode={Platform.OS === 'android' ? 'off' : 'auto'}
        enableNativeZoomGesture
        style={style}
        onConfigured={onInitialized}
      />
    )
  );
}
