import { useImperativeHandle, useRef } from 'react';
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
        // Android would mirror the photos of the front camera, and nobody could read a document on them.
        mirrorMode="off"
        enableNativeZoomGesture
        style={style}
        onConfigured={onInitialized}
      />
    )
  );
}
