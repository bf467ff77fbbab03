import { StyleSheet, View } from 'react-native';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { TEXT_LOOKS } from '@/base/look/TEXT_LOOKS';
import type { TextLook } from '@/base/look/TEXT_LOOKS';
import { useLongWait } from '@/shared/useLongWait';

type LoadingBarsProps = {
  /** The look of the texts that are awaited: the bars take their places. */
  look?: TextLook;
  /** One for each line. */
  widths?: readonly DimensionValue[];
  style?: StyleProp<ViewStyle>;
};

/** Stands in place of texts that are still loading. Where their shape isn't known, `Loading` shows a spinner. */
export const LoadingBars = ({ look = 'text', widths = ['60%'], style }: LoadingBarsProps) => {
  useLongWait(true);
  const { fontSize, lineHeight } = TEXT_LOOKS[look];
  return (
    <View accessibilityRole="progressbar" style={style}>
      {widths.map((width, line) => (
        <View key={line} style={[styles.line, { height: lineHeight }]}>
          <Animated.View style={[styles.bar, appear, { width, height: fontSize }]}>
            <Animated.View style={[styles.paint, breathe]} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
};

// Most answers come so soon that bars would only flash.
const appear: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 150,
  animationDuration: 1,
  animationFillMode: 'both',
};

const breathe: CSSAnimationProperties = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.6 }, '100%': { opacity: 1 } },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  bar: { borderRadius: 4, overflow: 'hidden' },
  paint: { flex: 1, backgroundColor: NEWER_COLORS.BACKGROUND_GRAY },
});
