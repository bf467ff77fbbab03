/*
 * Places `PushNotificationInApp` over the screens and fades it by a shared value that belongs to
 * the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { scaleVertical } from '@packages/scaling';

import { PushNotificationInApp } from './PushNotificationInApp';

export type PushBannerProps = ComponentProps<typeof PushNotificationInApp> & { opacity: SharedValue<number> };

/** Lays a push message over the top of every screen. */
export function PushBanner({ opacity, ...rest }: PushBannerProps) {
  // Keeps the card clear of a notch: with an inset of 47 it starts at 47 plus the scaled 16.
  const { top } = useSafeAreaInsets();
  // Read inside the animated style, so a fade needs no new render.
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={[styles.banner, { top: top + scaleVertical(16) }, fading]} pointerEvents="box-none">
      <PushNotificationInApp {...rest} />
    </Animated.View>
  );
}

/**
 * The banner spans the full width, so `box-none` above is what lets touches beside the card
 * through.
 */
const styles = StyleSheet.create({
  banner: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 1, elevation: 4 },
});
