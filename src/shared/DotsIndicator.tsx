/*
 * Draws a row with one dot for each page and colours the one in sight, while `useTurnProps`
 * supplies what the row needs for turning pages.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { useTurnProps } from './useTurnProps';

type DotsIndicatorProps = {
  /**
   * With 3 pages `scrollIndex` runs from 0 to 2; beyond that no dot is coloured. A count of 0
   * leaves the row empty.
   */
  count: number;
  /** The page in sight. */
  scrollIndex: number;
  /** Brings another page to those who can't swipe. */
  onTurn?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

export function DotsIndicator({ count, scrollIndex, onTurn, style }: DotsIndicatorProps) {
  const turnProps = useTurnProps(count, scrollIndex, onTurn);
  return (
    <View {...turnProps} style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === scrollIndex && styles.current]} />
      ))}
    </View>
  );
}

/**
 * `current` holds only a colour and must follow `dot` in the list to replace its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(8) },
  dot: { ...scaleCircle(8), backgroundColor: APP_COLORS.INACTIVE_DOTS },
  current: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
