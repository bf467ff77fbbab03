import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import type { VideoProps } from './Video.types';

export function Video({ source, kind, style, isPaused = false, onLoad, onError }: VideoProps) {
  const isClip = kind === 'clip';
  const player = useVideoPlayer(source, (newPlayer) => {
    newPlayer.loop = isClip;
    newPlayer.muted = isClip;
    newPlayer.volume = isClip ? 0 : 1;
    newPlayer.audioMixingMode = isClip ? 'mixWithOthers' : 'auto';
    newPlayer.keepScreenOnWhilePlaying = !isClip; // an endless one would never let the phone go dark
  });

  useEventListener(player, 'sourceLoad', ({ availableVideoTracks: [track] }) => {
    // An iPhone also says so of a film that has failed.
    if (player.status !== 'error') onLoad?.(track?.size ?? { width: 0, height: 0 });
  });
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  return (
    <VideoView
      // The type check of the browser forms finds another view here, with a player of its own.
      player={player as ComponentProps<typeof VideoView>['player']}
      style={style}
      contentFit={isClip ? 'cover' : 'contain'}
      nativeControls={!isClip}
      // An iPhone ends an application that is upright everywhere else when its film asks to lie down.
      fullscreenOptions={{ enable: !isClip, orientation: Platform.OS === 'ios' ? 'default' : 'landscape' }}
    />
  );
}
