import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { statusBar } from '@platform/statusBar';

/** The share of the banner after which the status bar belongs to the white header. */
const SWITCH_POINT = 0.94;

/**
 * Hands the status bar from the banner to the header below it. The header brings white room for the bar, which the
 * banner covers until it slides away over its last few points.
 */
export function usePinnedHeader(topInset: number) {
  const offset = useSharedValue(0);
  const headerOffset = useSharedValue(1); // where the header reaches the top
  const [isPinned, setIsPinned] = useState(false);

  const onBannerLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    headerOffset.set(nativeEvent.layout.height - topInset);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // A browser also reports the page that has just been left: without height, at 0.
    if (layoutMeasurement.height) offset.set(contentOffset.y);
  });

  const slide = useAnimatedStyle(() => {
    const end = headerOffset.get();
    const translateY = interpolate(
      offset.get(),
      [SWITCH_POINT * end, end],
      [0, -topInset],
      Extrapolation.CLAMP,
    );
    return { transform: [{ translateY }] };
  });

  // Lies above the light bar that the shell gives this screen, whenever that comes.
  useFocusEffect(useCallback(() => (isPinned ? statusBar.push('dark') : undefined), [isPinned]));

  useAnimatedReaction(
    () => offset.get() >= SWITCH_POINT * headerOffset.get(),
    (isNowPinned, wasPinned) => {
      if (isNowPinned !== wasPinned) scheduleOnRN(setIsPinned, isNowPinned);
    },
  );

  return { onScroll, onBannerLayout, slide };
}
