import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorValue, ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { useLongWait } from '@/shared/useLongWait';

type AppActivityIndicatorProps = ViewProps & {
  size?: 'small' | 'large' | number;
  /** The page itself says why it takes long. */
  isExplained?: boolean;
  color?: ColorValue;
  /** Number of bars. */
  count?: number;
  /** Milliseconds of one turn. */
  animationDuration?: number;
  animationEasing?: CSSAnimationProperties['animationTimingFunction'];
  animating?: boolean;
  hidesWhenStopped?: boolean;
  /** Milliseconds in which it goes when it is stopped. */
  hideAnimationDuration?: number;
};

const SIZES = { small: 20, large: 36 };

/** The spinner: a ring of bars along which one bright bar travels, with a fading tail. */
export const AppActivityIndicator = memo(function AppActivityIndicator({
  size = 'small',
  color = APP_COLORS.VELMORA_BLUE,
  count = 8,
  animationDuration = 1000,
  animationEasing = 'linear',
  animating = true,
  hidesWhenStopped = true,
  hideAnimationDuration = 200,
  isExplained = false,
  style,
  ...rest
}: AppActivityIndicatorProps) {
  useLongWait(animating && !isExplained);
  const side = typeof size === 'number' ? size : SIZES[size];
  // Other keyframes would start the animation anew.
  const keyframes = useMemo(() => fadeAndFlash(count), [count]);
  const isHidden = !animating && hidesWhenStopped;
  const bar = {
    width: side / 7,
    height: side / 2.9,
    borderRadius: side / 10,
    backgroundColor: color,
    animationName: keyframes,
    animationDuration,
    animationTimingFunction: animationEasing,
    animationIterationCount: 'infinite',
    animationPlayState: animating ? 'running' : 'paused',
  } as const;
  return (
    <Animated.View
      accessibilityRole="progressbar"
      aria-hidden={isHidden}
      pointerEvents="none"
      {...rest}
      style={[
        styles.ring,
        {
          width: side,
          height: side,
          transitionProperty: 'opacity',
          transitionDuration: hideAnimationDuration,
        },
        style,
        isHidden && styles.hidden,
      ]}
    >
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.layer, { transform: [{ rotate: `${(index * 360) / count}deg` }] }]}>
          <Animated.View style={[bar, { animationDelay: ((index + 1) / count - 1) * animationDuration }]} />
        </View>
      ))}
    </Animated.View>
  );
});

/** Each bar fades until its turn comes again, and lights up in the last step before it. */
const fadeAndFlash = (count: number) => ({
  '0%': { opacity: 1 },
  [`${100 - 100 / count}%`]: { opacity: 0 },
  '100%': { opacity: 1 },
});

const styles = StyleSheet.create({
  ring: { alignSelf: 'center' },
  hidden: { opacity: 0 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
