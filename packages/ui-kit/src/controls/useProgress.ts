import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

/** Runs to 1 while something is on, and back to 0, in a quarter of a second. */
export function useProgress(isOn: boolean) {
  const progress = useSharedValue(0);
  useEffect(
    () => progress.set(withTiming(isOn ? 1 : 0, { duration: 250, easing: Easing.linear })),
    [progress, isOn],
  );
  return progress;
}
