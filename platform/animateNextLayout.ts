import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

/** Moves what the next change of state moves. In the browser it jumps. */
export const animateNextLayout = (config: LayoutAnimationConfig) => LayoutAnimation.configureNext(config);
