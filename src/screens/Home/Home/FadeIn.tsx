import { useEffect } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type FadeInProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Content that has just arrived. A CSS animation would run again in the browser on each return to the screen. */
export function FadeIn({ style, children }: FadeInProps) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1, { duration: 250, easing: Easing.linear })), [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[style, fading]}>{children}</Animated.View>;
}
