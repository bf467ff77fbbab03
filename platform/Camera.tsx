import { useEffect, useImperativeHandle, useState } from 'react';
import { Platform } from 'react-native';
import { Camera as NativeCamera, useCameraDevice, usePhotoOutput } from 'react-native-vision-camera';
import type { CameraRef } from 'react-native-vision-camera';

import type { CameraProps } from './Camera.types';
import { getLens } from './getLens';

export function Camera({ ref, position, isActive, isTorchOn = false, style, onInitialized }: CameraProps) {
  const device = useCameraDevice(position, getLens(position));
  const photos = usePhotoOutput({ containerFormat: 'jpeg', qualityPrioritization: 'balanced' });
  const [camera, setCamera] = useState<CameraRef | null>(null);
  useImperativeHandle(
    ref,
    () => ({
      async takePhoto({ flash }) {
        const { filePath } = await photos.capturePhotoToFile({ flashMode: flash }, {});
        return { path: filePath, uri: `file://${filePath}` };
      },
      focus: async (point) => camera?.focusTo(point),
    }),
    [photos, camera],
  );

  // Joined lenses start with the view of the widest. Another position brings another camera.
  useEffect(() => {
    const { controller } = camera ?? {};
    const [plainZoom] = controller?.device.zoomLensSwitchFactors ?? [];
    if (isActive && plainZoom) void controller?.setZoom(plainZoom);
  }, [camera, isActive]);

  return (
    device && (
      <NativeCamera
        ref={setCamera}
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
