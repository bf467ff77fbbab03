import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { getStepProps } from './getStepProps';

type DotsIndicatorProps = {
  count: number;
  /** The page in sight. */
  scrollIndex: number;
  /** Brings another page to those who can't swipe. */
  onTurn?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

export function DotsIndicator({ count, scrollIndex, onTurn, style }: DotsIndicatorProps) {
  const { getLocale } = useLocale();
  const turn = (pages: number) => onTurn?.(Math.max(0, Math.min(scrollIndex + pages, count - 1)));
  const steps = {
    ...getStepProps(turn),
    accessibilityLabel: getLocale('page'),
    'aria-valuetext': `${scrollIndex + 1} / ${count}`,
  };
  return (
    <View {...(onTurn && count > 1 && steps)} style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === scrollIndex && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(8) },
  dot: { ...scaleCircle(8), backgroundColor: APP_COLORS.INACTIVE_DOTS },
  current: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
