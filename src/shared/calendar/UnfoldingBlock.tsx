/*
 * Wraps its children in a spaced column that stretches to full height while it fades in.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { scaleHorizontal } from '@packages/scaling';

/** What a choice comes to, above its calendar. It unfolds when it first appears. */
export const UnfoldingBlock = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[styles.block, entrance]}>{children}</Animated.View>
);

/**
 * Names and durations pair up by position: the height takes 500 ms, the opacity 1000. Scaling
 * doesn't change the layout, so what lies below doesn't slide.
 */
const entrance: CSSAnimationProperties = {
  animationName: [
    { from: { transform: [{ scaleY: 0 }] }, to: { transform: [{ scaleY: 1 }] } },
    { from: { opacity: 0 }, to: { opacity: 1 } },
  ],
  animationDuration: [500, 1000],
  animationTimingFunction: 'ease-in-out',
};

const styles = StyleSheet.create({ block: { gap: scaleHorizontal(12) } });
