/*
 * Draws a row of dots, one for each onboarding page, and colours the one whose place equals
 * `scrollIndex`. The number of dots follows the content, so a new page brings its own.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

import { ONBOARDING_CONTENT } from './ONBOARDING_CONTENT';

/**
 * `scrollIndex` counts from 0: 1 lights the second dot, and a number beyond the pages lights none.
 */
type DotsIndicatorProps = {
  /** The page in sight. */
  scrollIndex: number;
  style?: StyleProp<ViewStyle>;
};

export const DotsIndicator = ({ scrollIndex, style }: DotsIndicatorProps) => (
  <View style={[styles.row, style]}>
    {ONBOARDING_CONTENT.data.map(({ title }, index) => (
      <View key={title} style={[styles.dot, index === scrollIndex && styles.active]} />
    ))}
  </View>
);

/**
 * A radius of half the side makes the dot round: change the three numbers together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(8) },
  dot: {
    width: scaleHorizontal(8),
    height: scaleHorizontal(8),
    borderRadius: scaleHorizontal(4),
    backgroundColor: APP_COLORS.INACTIVE_DOTS,
  },
  active: { backgroundColor: APP_COLORS.BLUE_SKY },
});
