/*
 * Turns a hold of one second into an engine command and shows its progress in two ways. While the
 * finger is down, the ring fills; after the command is given, the whole button pulses. usePending
 * decides whether the command under way is this button's own, and usePulse animates only for as
 * long as that is so.
 */
import Power from 'lucide-react-native/icons/power';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_NEW_COLORS, NEWER_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import { CircularProgress } from '@platform/CircularProgress';

import { INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY } from './carManagementButtons';

type EngineManagementButtonProps = {
  /** The car has not yet confirmed a command. */
  engineCommandInProgress: boolean;
  isEngineStarted: boolean;
  onPowerButtonPress: () => void;
  /**
   * Refuses touches; the pulse doesn't depend on it and goes on meanwhile.
   */
  disabled: boolean;
  innerStyle?: StyleProp<ViewStyle>;
};

/** Milliseconds for which the button has to be held: nobody starts an engine by accident. */
const HOLD = 1000;

/** Starts and stops the engine. A ring fills while it is held; then it pulses until the car has obeyed. */
export function EngineManagementButton({
  engineCommandInProgress,
  isEngineStarted,
  onPowerButtonPress,
  disabled,
  innerStyle,
}: EngineManagementButtonProps) {
  const { getLocale } = useLocale();
  const { isPending, setPending } = usePending(engineCommandInProgress, isEngineStarted);
  const pulse = usePulse(isPending, isEngineStarted);
  const ring = useSharedValue(0);
  // Share is the part of the circle to reach: 1 over the whole hold, 0 within 100 ms of release. A
  // short tap plays a quarter turn and back in 350 ms and sends nothing, since only the long press
  // calls onPowerButtonPress.
  const turn = (share: number, duration: number) =>
    withTiming(share, { duration, easing: Easing.inOut(Easing.quad) });

  // The command has to count as in progress by the next render. Otherwise usePending drops the
  // mark set here at once, and the button never pulses.
  function onPowerButtonLongPress() {
    onPowerButtonPress();
    setPending();
  }

  return (
    <Touchable
      isGestureHandlerNeeded
      accessibilityLabel={getLocale(
        isEngineStarted
          ? 'press_and_hold_1_second_to_shutdown_engine'
          : 'press_and_hold_1_second_to_warm_up_engine',
      )}
      disabled={disabled}
      activeOpacity={0.7}
      delayLongPress={HOLD}
      style={innerStyle}
      onPressIn={() => ring.set(turn(1, HOLD))}
      onPressOut={() => ring.set(turn(0, 100))}
      onPress={() => ring.set(withSequence(turn(0.25, 250), turn(0, 100)))}
      onLongPress={onPowerButtonLongPress}
    >
      <Animated.View style={[styles.raised, pulse]}>
        <CircularProgress
          size={scaleHorizontal(80)}
          strokeWidth={scaleHorizontal(4)}
          progress={ring}
          color={isEngineStarted ? APP_NEW_COLORS.MAIN_BLUE : NEWER_COLORS.FLUORIC_RED}
          trackColor={APP_COLORS.WHITE}
        >
          <View style={[styles.face, isEngineStarted && styles.running]}>
            <Icon of={Power} size={32} color={APP_COLORS.WHITE} />
          </View>
        </CircularProgress>
      </Animated.View>
    </Touchable>
  );
}

/** Its own command is pending until that ends, or until the engine has changed. */
function usePending(isCommandInProgress: boolean, isEngineStarted: boolean) {
  // The engine's state at the moment of the hold, or null when this button has nothing pending.
  // Commands of other buttons leave it null, so they cause no pulse here.
  const [wasStarted, setWasStarted] = useState<boolean | null>(null);
  // Held while the engine is off, the mark is false and matches. As soon as the car reports true
  // they differ, and the pulse ends even if the command is still in progress.
  const isPending = isCommandInProgress && wasStarted === isEngineStarted;
  // An old mark would make the next command of another button look like this one's. Setting state
  // during render makes React render again at once, and the test for null keeps that from
  // repeating.
  if (wasStarted !== null && !isPending) setWasStarted(null);
  return { isPending, setPending: () => setWasStarted(isEngineStarted) };
}

/** Milliseconds between two pulses. */
const PULSE = 2000;

/**
 * Returns a style that rests at full opacity and size, and animates both while a command is
 * pending.
 */
function usePulse(isPending: boolean, isEngineStarted: boolean) {
  const opacity = useSharedValue(1);
  const scale = useSharedValue(1);

  useEffect(() => {
    if (!isPending) return;
    // Opacity takes 500 + 1000 = 1500 ms of each 2000, so it is full again before the next pulse
    // begins.
    const timer = setInterval(() => {
      scale.set(isEngineStarted ? stopping() : starting());
      opacity.set(
        withSequence(
          withTiming(INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY, { duration: 500, easing: Easing.linear }),
          withTiming(1, { duration: 1000, easing: Easing.linear }),
        ),
      );
    }, PULSE);
    // The first tick is two seconds away; until then these values show that the hold was accepted.
    opacity.set(INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY);
    scale.set(1.1);
    // Runs when the command ends or the button is unmounted. Setting plain values also cancels an
    // animation that is halfway, which would otherwise leave the button faded or shrunken.
    return () => {
      clearInterval(timer);
      opacity.set(1);
      scale.set(1);
    };
  }, [isPending, isEngineStarted, opacity, scale]);

  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
}

/**
 * Damping this low lets the spring swing past its target before it settles.
 */
const spring = { damping: 4, stiffness: 80 };
/**
 * The two differ in where the spring lies: stopping grows evenly and springs back, starting
 * springs up and shrinks evenly. Both end at 0.9.
 */
const stopping = () => withSequence(withTiming(1.1, { duration: 1000 }), withSpring(0.9, spring));
const starting = () =>
  withSequence(withSpring(1.1, spring), withTiming(0.9, { duration: 500, easing: Easing.linear }));

const styles = StyleSheet.create({
  raised: { borderRadius: scaleHorizontal(40), boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)' },
  face: {
    ...scaleCircle(72),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.MAIN_DARK,
  },
  running: { backgroundColor: NEWER_COLORS.FLUORIC_RED },
});
