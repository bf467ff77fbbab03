import type { CSSAnimationProperties } from 'react-native-reanimated';

/** For content that has just arrived. */
export const fadeIn: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 250,
  animationTimingFunction: 'linear',
};
