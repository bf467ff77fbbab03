import { StyleSheet, TouchableOpacity } from 'react-native';
import type { StyleProp, TouchableOpacityProps, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { splitStyle } from './splitStyle';

type PressableWithScaleEffectProps = Omit<TouchableOpacityProps, 'activeOpacity' | 'style'> & {
  /** The size of the content while it is pressed. */
  activeScale?: number;
  /** How lazily the spring moves. */
  weight?: 'light' | 'medium' | 'heavy';
  damping?: number;
  stiffness?: number;
  overshootClamping?: boolean;
  restSpeedThreshold?: number;
  restDisplacementThreshold?: number;
  style?: StyleProp<ViewStyle>;
};

/** Shrinks while it is pressed. What a screen reader calls it is the text in it, or `accessibilityLabel`. */
export function PressableWithScaleEffect({
  activeScale = 0.95,
  weight = 'heavy',
  damping = 15,
  stiffness = 150,
  overshootClamping = true,
  restSpeedThreshold = 0.001,
  restDisplacementThreshold = 0.001,
  delayPressIn = 0,
  onPressIn,
  onPressOut,
  style,
  children,
  ...rest
}: PressableWithScaleEffectProps) {
  const isPressedIn = useSharedValue(false);
  const mass = weight === 'light' ? 0.15 : weight === 'medium' ? 0.2 : 0.3;
  const animatedStyle = useAnimatedStyle(() => {
    // The spring rests by its energy, told as a share of what a whole press puts into it.
    const restEnergy = Math.min(stiffness * restDisplacementThreshold ** 2, mass * restSpeedThreshold ** 2);
    const energyThreshold = restEnergy / (stiffness * (1 - activeScale) ** 2);
    const spring = { mass, damping, stiffness, overshootClamping, energyThreshold };
    return { transform: [{ scale: withSpring(isPressedIn.get() ? activeScale : 1, spring) }] };
  });

  // The pressed area keeps its size, or a press on its very edge would slip off.
  const { place, look } = splitStyle(style);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      activeOpacity={1}
      delayPressIn={delayPressIn}
      style={place}
      onPressIn={(event) => {
        isPressedIn.set(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        isPressedIn.set(false);
        onPressOut?.(event);
      }}
    >
      <Animated.View style={[styles.content, look, animatedStyle]}>{children}</Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
