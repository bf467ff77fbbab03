/*
 * Couples a bottom sheet to React state. `switchBottomSheet` only asks the sheet to move; the
 * sheet's report through `handleSheetChanges` is what sets `isOpen`, and that in turn informs
 * `onSwitched` and claims the back key.
 */
import type BottomSheet from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Extrapolation, interpolate, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onBackKey } from '@platform/onBackKey';

import { KEY_BAR_HEIGHT } from './KEY_BAR_HEIGHT';

export const SNAP_POINT_INDEX_COLLAPSED = 0;
const SNAP_POINT_INDEX_OPEN = 1;

/** How dark the page gets behind the open sheet. */
const DARKNESS = 0.6;

/** Moves the sheet of the digital key between its bar and its whole height. */
export function useZentrikModal(onSwitched: (isOpen: boolean) => void) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const bottomSheetRef = useRef<BottomSheet>(null);
  const [isOpen, setIsOpen] = useState(false);
  const animatedIndex = useSharedValue(SNAP_POINT_INDEX_COLLAPSED);
  // Half way up, at index 0.5, the opacity is 0.3. Clamping keeps it within 0 and `DARKNESS` when
  // the index runs past either end.
  const backdropOpacity = useDerivedValue(() =>
    interpolate(animatedIndex.get(), [0, 1], [0, DARKNESS], Extrapolation.CLAMP),
  );
  // The sheet settles anew with every new list.
  const snapPoints = useMemo(() => [KEY_BAR_HEIGHT + bottom, '90%'], [bottom]);

  // `onSwitched` has to keep its identity between renders: a new function while the sheet is open
  // runs the cleanup and the effect again, so the caller hears false and then true.
  useEffect(() => {
    if (!isOpen) return;
    onSwitched(true);
    const stopListening = onBackKey(() => {
      // A screen stays mounted under the one opened above it, so an open sheet down there must not
      // claim the key.
      if (!navigation.isFocused()) return false;
      bottomSheetRef.current?.snapToIndex(SNAP_POINT_INDEX_COLLAPSED);
      return true;
    });
    return () => {
      stopListening();
      onSwitched(false);
    };
  }, [isOpen, onSwitched, navigation]);

  return {
    bottomSheetRef,
    snapPoints,
    animatedIndex,
    backdropOpacity,
    isOpen,
    // An index of -1, a sheet closed altogether, counts as not open too.
    handleSheetChanges: (index: number) => setIsOpen(index > SNAP_POINT_INDEX_COLLAPSED),
    switchBottomSheet: () =>
      bottomSheetRef.current?.snapToIndex(isOpen ? SNAP_POINT_INDEX_COLLAPSED : SNAP_POINT_INDEX_OPEN),
  };
}
