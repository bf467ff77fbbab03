/*
 * Draws a ring around a point held in a shared value. A write to `focus` starts the reaction,
 * which drives `opacity`, and the animated style reads both, so moving the ring needs no React
 * render.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';

export type FocusPoint = { x: number; y: number };

const FOCUS_VISIBLE_DELAY = 500;
const SIZE = 72;

/** The ring that shows for a moment where the camera focuses. */
export function CameraFocusAnimation({ focus }: { focus: SharedValue<FocusPoint | null> }) {
  const opacity = useSharedValue(0);

  useAnimatedReaction(
    () => focus.value,
    (point) => {
      // A new point replaces a sequence that is still running, so the ring starts again there;
      // null hides it at once, without a fade.
      opacity.value = point ? withSequence(withTiming(1), withDelay(FOCUS_VISIBLE_DELAY, withTiming(0))) : 0;
    },
  );
  // Half the size comes off so that the ring's centre lies on the point: x = 100 gives left = 64.
  const place = useAnimatedStyle(() => ({
    opacity: opacity.value,
    left: (focus.value?.x ?? 0) - SIZE / 2,
    top: (focus.value?.y ?? 0) - SIZE / 2,
  }));

  return <Animated.View pointerEvents="none" style={[styles.ring, place]} />;
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: APP_COLORS.YELLOW, // documents are white
  },
});
