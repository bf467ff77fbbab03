/*
 * Draws one dot for each place of the PIN and fills as many of them from the left as digits have
 * been typed. It keeps no state: the filling follows from `pin`, and the shake from the count of
 * refusals.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';

export type DotsPanelProps = {
  pin: string;
  pinMaxLength: number;
  /** How many entries were refused. The row shakes each time. */
  refusals: number;
  activeDotColor?: string;
  dotsContainerStyle?: StyleProp<ViewStyle>;
  dotsItemStyle?: StyleProp<ViewStyle>;
};

export function DotsPanel({
  pin,
  pinMaxLength,
  refusals,
  activeDotColor,
  dotsContainerStyle,
  dotsItemStyle,
}: DotsPanelProps) {
  // With two digits typed and a `pinMaxLength` of 4, dots 0 and 1 get this colour, and the other
  // two show just their border.
  const typed = { backgroundColor: activeDotColor || APP_COLORS.VELMORA_BLUE };
  return (
    // A new key starts the animation again.
    <Animated.View key={refusals} style={refusals > 0 && shaking}>
      <View style={[styles.row, dotsContainerStyle]}>
        {Array.from({ length: pinMaxLength }, (_, index) => (
          <View key={index} style={[styles.dot, dotsItemStyle, index < pin.length && typed]} />
        ))}
      </View>
    </Animated.View>
  );
}

const moveTo = (translateX: number) => ({ transform: [{ translateX }] });
/**
 * The swings shrink from 12 to 5 and end at 0, where the row began, so that it doesn't jump when
 * the animation is over.
 */
const shaking = {
  animationName: {
    '0%': moveTo(0),
    '15%': moveTo(-12),
    '35%': moveTo(10),
    '55%': moveTo(-8),
    '75%': moveTo(5),
    '100%': moveTo(0),
  },
  animationDuration: 450,
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(20) },
  dot: { ...scaleCircle(14), borderWidth: 1.5, borderColor: APP_COLORS.VELMORA_BLUE },
});
