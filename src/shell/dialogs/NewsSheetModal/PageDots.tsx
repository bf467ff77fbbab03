/*
 * Draws a centred row of dots, one for each page, with the current one in blue.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type PageDotsProps = { count: number; currentIndex: number; style?: StyleProp<ViewStyle> };

/**
 * Pages count from 0: of three dots, `currentIndex` 1 colours the middle one, and an index outside
 * the row colours none. The index can serve as key because the dots are alike and hold no state.
 */
export const PageDots = ({ count, currentIndex, style }: PageDotsProps) => (
  <View style={[styles.row, style]}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
    ))}
  </View>
);

/**
 * `current` comes after `dot` in the list of styles, so its colour wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaleHorizontal(8),
    paddingVertical: scaleVertical(24),
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: APP_COLORS.INACTIVE_DOTS },
  current: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
