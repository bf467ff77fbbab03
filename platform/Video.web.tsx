import { Asset } from 'expo-asset';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { VideoProps } from './Video.types';

/** The package's own browser form starts no film by itself and does not know how large one is. */
export function Video({ source, kind, style, isPaused = false, onLoad, onError }: VideoProps) {
  const isClip = kind === 'clip';
  const video = useRef<HTMLVideoElement>(null);
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source;

  useEffect(() => {
    if (isPaused) video.current?.pause();
    // Browsers refuse to start sound before the first press. Then the customer starts it.
    else video.current?.play().catch(() => undefined);
  }, [address, isPaused]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={address || undefined}
        loop={isClip}
        muted={isClip}
        controls={!isClip}
        playsInline
        onLoadedData={({ currentTarget: { videoWidth, videoHeight } }) =>
          onLoad?.({ width: videoWidth, height: videoHeight })
        }
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: isClip ? 'cover' : 'contain' }}
      />
    </View>
  );
}
