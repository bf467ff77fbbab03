/*
 * Turns a press of one second into a single call to the caller and shows how far the press has
 * come. Touching the button fills the ring, and letting go empties it. After a full hold
 * `isPressed` keeps the button pulsing and the line above it on "pending" for as long as the
 * caller reports `isBusy`. The engine's state itself comes from outside and is never assumed here.
 */
import Power from 'lucide-react-native/icons/power';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { CircularProgress } from '@platform/CircularProgress';

import { EngineStartingLoader } from './EngineStartingLoader';

type EngineButtonProps = {
  onPowerButtonPress: () => void;
  /**
   * The state before the change while a command is pending; it picks the label and the colour of
   * the face.
   */
  engineStarted: boolean;
  /** The car is busy, with the engine or with something else. */
  isBusy: boolean;
};

/**
 * In milliseconds. The ring and the long press share it, so the ring is full just when the press
 * counts.
 */
const HOLD = 1000;

/** Has to be held until its ring is full. Then it pulses until the engine has changed. */
export function EngineButton({ onPowerButtonPress, engineStarted, isBusy }: EngineButtonProps) {
  const { getLocale } = useLocale();
  const [isPressed, setIsPressed] = useState(false);
  // Set during render, so React draws again at once and no frame still pulses after the car is
  // free. The check of `isPressed` keeps this from repeating endlessly.
  if (isPressed && !isBusy) setIsPressed(false);
  // Runs from 0 to 1 outside React's state, so the moving ring does not render the component
  // again.
  const progress = useSharedValue(0);
  // Starts from the present value: a press let go at 0.4 runs back from 0.4, not from a full ring.
  const fill = (share: number, duration: number) =>
    progress.set(withTiming(share, { duration, easing: Easing.linear }));

  // The caller has to become busy in the same update. If `isBusy` were still false when
  // `isPressed` is drawn, the line above would end the pulsing at once.
  function onLongPress() {
    onPowerButtonPress();
    setIsPressed(true);
  }

  return (
    <View style={styles.block}>
      <EngineStartingLoader startedPending={isPressed} startedEngine={engineStarted} />
      <Touchable
        accessibilityLabel={getLocale(
          engineStarted
            ? 'press_and_hold_1_second_to_shutdown_engine'
            : 'press_and_hold_1_second_to_warm_up_engine',
        )}
        disabled={isBusy}
        delayLongPress={HOLD}
        onPressIn={() => fill(1, HOLD)}
        onPressOut={() => fill(0, 300)}
        onLongPress={onLongPress}
      >
        <Animated.View style={[styles.button, isPressed ? pulsing : isBusy && styles.busy]}>
          <CircularProgress
            size={scaleHorizontal(120)}
            strokeWidth={scaleHorizontal(5)}
            progress={progress}
            color={APP_COLORS.VELMORA_BLUE}
            trackColor={APP_COLORS.WHITE}
          >
            <Animated.View style={[styles.face, fading, engineStarted && styles.running]}>
              <Icon of={Power} size={44} color={APP_COLORS.WHITE} />
            </Animated.View>
          </CircularProgress>
        </Animated.View>
      </Touchable>
    </View>
  );
}

/**
 * With 'alternate' the second run goes backwards, so a whole pulse, out and back, takes 2 seconds.
 * It replaces the `busy` look while the button's own command is pending.
 */
const pulsing = {
  animationName: {
    from: { opacity: 1, transform: [{ scale: 1.01 }] },
    to: { opacity: 0.45, transform: [{ scale: 1.06 }] },
  },
  animationDuration: 1000,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

/**
 * Makes the face change its colour over 600 ms when `engineStarted` changes.
 */
const fading = { transitionProperty: 'backgroundColor', transitionDuration: 600 } as const;

/**
 * The sizes belong together: the ring of 120 less its stroke of 5 on both sides leaves 110 for the
 * face, and the corner of 60 is half the ring. The '66' after the shadow's colour is its opacity,
 * about 0.4, and needs a colour written as six hex digits.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: scaleVertical(16) },
  button: { borderRadius: scaleHorizontal(60), boxShadow: `0 4px 16px ${APP_COLORS.VELMORA_BLUE}66` },
  busy: { opacity: 0.4 },
  face: {
    ...scaleCircle(110),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.MAIN_DARK,
  },
  running: { backgroundColor: NEWER_COLORS.FLUORIC_RED },
});
