import { BottomSheetHandle } from '@gorhom/bottom-sheet';
import type { BottomSheetBackgroundProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';
import { Easing } from 'react-native-reanimated';

// What all our bottom sheets have in common.

/** The library would read English names to the blind, and on iOS the whole content as one thing. */
const silent = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

const SilentGround = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

export const silentSheet = { ...silent, backgroundComponent: SilentGround };

export const SilentHandle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...silent} accessibilityHint={null} />
);

/** For `useBottomSheetTimingConfigs`. */
export const rising = { duration: 400, easing: Easing.bezier(0.5, 1, 0.89, 1) };
