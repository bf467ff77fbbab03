import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { CameraProps } from './Camera.types';
import { drawTestPicture } from './drawTestPicture';

const WIDTH = 1080;
const HEIGHT = 1440;

/** The computer's camera, or a drawn document where there is none. The canvas holds what a photo will show. */
export function Camera({ ref, position, isActive, isTorchOn, style, onInitialized }: CameraProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const reportReady = useEffectEvent(() => onInitialized?.());

  useEffect(() => {
    const context = canvas.current?.getContext('2d');
    if (!context || !isActive) return;
    const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true });
    let frame = 0;
    let hasLeft = false;

    function copyFrame() {
      const scale = Math.max(WIDTH / video.videoWidth, HEIGHT / video.videoHeight);
      const [width, height] = [video.videoWidth * scale, video.videoHeight * scale];
      context?.drawImage(video, (WIDTH - width) / 2, (HEIGHT - height) / 2, width, height);
      frame = requestAnimationFrame(copyFrame);
    }
    const stop = () => (video.srcObject as MediaStream | null)?.getTracks().forEach((track) => track.stop());

    async function start() {
      try {
        const facingMode = position === 'back' ? 'environment' : 'user';
        video.srcObject = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
        if (hasLeft) return stop();
        await video.play();
        if (!hasLeft) copyFrame();
      } catch {
        if (context && !hasLeft) drawTestPicture(context, WIDTH, HEIGHT);
      }
      if (!hasLeft) reportReady();
    }
    void start();
    return () => {
      hasLeft = true;
      cancelAnimationFrame(frame);
      stop();
    };
  }, [position, isActive]);

  useImperativeHandle(
    ref,
    () => ({
      async takePhoto() {
        const photo = await new Promise<Blob | null>((finish) =>
          canvas.current?.toBlob(finish, 'image/jpeg'),
        );
        if (!photo) throw new Error('The camera has closed.');
        const uri = URL.createObjectURL(photo);
        return { path: uri, uri };
      },
      focus: async () => {},
    }),
    [],
  );

  return (
    <View style={style}>
      <canvas
        ref={canvas}
        width={WIDTH}
        height={HEIGHT}
        style={{
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          filter: isTorchOn ? 'brightness(1.3)' : undefined,
        }}
      />
    </View>
  );
}
