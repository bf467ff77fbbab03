/*
 * Draws a track with a thumb that slides while a blue layer fades in behind it. Both follow `isOn`
 * alone: a press only asks the owner for the opposite state, and nothing moves until that comes
 * back as a prop.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSTransitionProperties } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/**
 * The other touchable props are spread after the defaults, so a caller can replace the role or
 * `hitSlop`. `children` and `onPress` are left out, as the switch sets both itself.
 */
type SwitchProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  isOn: boolean;
  /** Gets the other state; the switch keeps none of its own. */
  onChange: (isOn: boolean) => void;
};

/** Turns a setting on and off. Give it an `accessibilityLabel`, as its text stands beside it. */
export const Switch = ({ isOn, onChange, style, ...rest }: SwitchProps) => (
  <Touchable
    accessibilityRole="switch"
    aria-checked={isOn}
    hitSlop={10}
    {...rest}
    style={[styles.track, rest.disabled && styles.disabled, style]}
    onPress={() => onChange(!isOn)}
  >
    <Animated.View style={[styles.ground, MOVE, { opacity: isOn ? 1 : 0 }]} />
    <Animated.View style={[styles.thumb, MOVE, { transform: [{ translateX: isOn ? WAY : 0 }] }]} />
  </Touchable>
);

const MOVE: CSSTransitionProperties = {
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: 200,
};
/**
 * The room the thumb has: the track's 44, less 2 of padding at either end and the thumb's 22, is
 * 18. Change it along with those sizes.
 */
const WAY = scaleHorizontal(18);

/**
 * `overflow` cuts the blue layer to the round ends of the track.
 */
const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    width: scaleHorizontal(44),
    height: scaleHorizontal(26),
    paddingHorizontal: scaleHorizontal(2),
    borderRadius: scaleHorizontal(13),
    backgroundColor: APP_COLORS.VERY_LIGHT_GRAY_3,
    overflow: 'hidden',
  },
  disabled: { opacity: 0.4 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: APP_COLORS.VELMORA_BLUE },
  thumb: { ...scaleCircle(22), backgroundColor: APP_COLORS.WHITE },
});
