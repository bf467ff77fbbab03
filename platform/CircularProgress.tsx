import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

type CircularProgressProps = {
  size: number;
  strokeWidth: number;
  /** From 0 to 1. A number that changes moves the ring there; a shared value is followed at once. */
  progress: number | SharedValue<number>;
  color: string;
  trackColor?: string;
  /** Degrees by which the whole ring is turned clockwise. Without any it begins at the top. */
  rotation?: number;
  /** The degrees that a full ring takes. */
  sweep?: number;
  /** Stands in the middle. */
  children?: ReactNode;
};

/** A ring that fills clockwise, with round ends. */
export function CircularProgress({
  size,
  strokeWidth,
  progress,
  color,
  trackColor = 'transparent',
  rotation = 0,
  sweep = 360,
  children,
}: CircularProgressProps) {
  const isGiven = typeof progress !== 'number';
  const target = isGiven ? 0 : progress;
  const own = useSharedValue(target);
  const shown = isGiven ? progress : own;
  useEffect(() => own.set(withTiming(target)), [own, target]);

  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const arc = (length * sweep) / 360;
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: arc * (1 - shown.get()),
    // The round end of an empty ring would still show as a dot.
    strokeOpacity: shown.get() > 0 ? 1 : 0,
  }));

  const ring = {
    cx: size / 2,
    cy: size / 2,
    r: radius,
    fill: 'none',
    strokeWidth,
    strokeLinecap: 'round',
    strokeDasharray: [arc, length],
  } as const;
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <Svg
        width={size}
        height={size}
        style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation - 90}deg` }] }]}
      >
        <Circle {...ring} stroke={trackColor} />
        <AnimatedCircle {...ring} stroke={color} animatedProps={animatedProps} />
      </Svg>
      {children}
    </View>
  );
}
