import { useCallback, useRef } from 'react';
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

import { setStatusBarTransparent } from '@/base/statusBar';

/** The share of the banner after which the status bar belongs to the white header. */
const SWITCH_POINT = 0.94;

/**
 * Hands the status bar from the banner to the header below it. The header brings white room for the bar, which the
 * banner covers until it slides away over its last few points.
 */
export function usePinnedHeader(topInset: number) {
  const offset = useSharedValue(0);
  const headerOffset = useSharedValue(1); // where the header reaches the top
  const isPinned = useRef(false);

  const onBannerLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    headerOffset.set(nativeEvent.layout.height - topInset);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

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

  const showStatusBar = useCallback(() => setStatusBarTransparent(isPinned.current ? 'dark' : 'light'), []);

  function setPinned(isNowPinned: boolean) {
    isPinned.current = isNowPinned;
    showStatusBar();
  }

  useAnimatedReaction(
    () => offset.get() >= SWITCH_POINT * headerOffset.get(),
    (isNowPinned, wasPinned) => {
      if (wasPinned !== null && isNowPinned !== wasPinned) scheduleOnRN(setPinned, isNowPinned);
    },
  );

  return { onScroll, onBannerLayout, slide, showStatusBar };
}
