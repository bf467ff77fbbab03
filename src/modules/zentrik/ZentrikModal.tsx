import BottomSheet from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { APP_NEW_COLORS, NEWER_COLORS } from '@/base/look/newerPalettes';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { silentSheet } from '@packages/ui-kit/layers/sheetParts';

import { SNAP_POINT_INDEX_COLLAPSED, useZentrikModal } from './useZentrikModal';
import { Zentrik } from './Zentrik';

/** `onSwitched` tells whether the sheet is open: the page under it is out of reach then. */
type ZentrikModalProps = { onSwitched: (isOpen: boolean) => void };

/** The digital key of the car in hand: a bar at the lower edge of the page, which opens as a sheet. */
export function ZentrikModal({ onSwitched }: ZentrikModalProps) {
  // In a browser a page that another one covers has no height. The sheet would come back from its upper edge.
  const [isCovered, setIsCovered] = useState(false);
  return (
    <>
      <View
        style={[StyleSheet.absoluteFill, styles.gauge]}
        onLayout={({ nativeEvent }) => setIsCovered(!nativeEvent.layout.height)}
      />
      {!isCovered && <KeySheet onSwitched={onSwitched} />}
    </>
  );
}

function KeySheet({ onSwitched }: ZentrikModalProps) {
  const { bottomSheetRef, snapPoints, animatedIndex, backdropOpacity, isOpen, ...actions } =
    useZentrikModal(onSwitched);
  // Made once: a new component would be drawn anew with every change.
  const [Backdrop] = useState(() => () => <BackdropComponent backdropOpacity={backdropOpacity} />);
  return (
    <BottomSheet
      {...silentSheet}
      ref={bottomSheetRef}
      index={SNAP_POINT_INDEX_COLLAPSED}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enableOverDrag={false}
      animateOnMount={false}
      animatedIndex={animatedIndex}
      handleComponent={HandleComponent}
      backdropComponent={Backdrop}
      style={styles.sheet}
      backgroundStyle={styles.background}
      onChange={actions.handleSheetChanges}
    >
      <Zentrik switchBottomSheet={actions.switchBottomSheet} animatedIndex={animatedIndex} isOpen={isOpen} />
    </BottomSheet>
  );
}

const HandleComponent = () => (
  <View style={styles.handle}>
    <View style={styles.grabber} />
  </View>
);

/** Darkens the page, which stays usable. */
function BackdropComponent({ backdropOpacity }: { backdropOpacity: SharedValue<number> }) {
  const opacity = useAnimatedStyle(() => ({ opacity: backdropOpacity.get() }));
  return <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.backdrop, opacity]} />;
}

const styles = StyleSheet.create({
  gauge: { pointerEvents: 'none' },
  sheet: { borderRadius: 10, boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)' },
  background: { borderRadius: 10, backgroundColor: NEWER_COLORS.WHITE },
  handle: {
    alignItems: 'center',
    height: scaleVertical(17),
    marginBottom: scaleVertical(-7),
    paddingTop: scaleVertical(8),
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: APP_NEW_COLORS.VELMORA_GRAY,
  },
  grabber: {
    width: scaleHorizontal(32),
    height: scaleHorizontal(4),
    borderRadius: 2,
    backgroundColor: APP_NEW_COLORS.INDICATOR_COLOR,
  },
  backdrop: { backgroundColor: NEWER_COLORS.BACKGROUND },
});
