import BottomSheet, { BottomSheetScrollView, useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';
import { Layer } from '@packages/ui-kit/layers/Layer';
import { rising, SilentHandle, silentSheet } from '@packages/ui-kit/layers/sheetParts';

import { AppBottomSheetHandleComponent } from './AppBottomSheetHandleComponent';
import { useIsInSight } from './useIsInSight';

type AppBottomSheetModalProps = {
  modalVisible?: boolean;
  /** The customer closed the sheet, or wants to: set `modalVisible` to false. */
  closeModal: () => void;
  /** What the back key does. By default it closes the sheet. */
  onBack?: () => void;
  /** Heights at which the sheet rests, in points or like "75%". It opens at the first. */
  snapPoints?: (string | number)[];
  /** The content scrolls inside the sheet. */
  isScrollable?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
  /** The position among `snapPoints`, or -1 once the sheet is closed. */
  onIndexChange?: (index: number) => void;
  handleType?: 'default' | 'custom' | 'custom_with_discard_button';
  children?: ReactNode;
};

/**
 * A sheet that rises from the bottom. It takes no part in the one-dialog rule of `ExtendedModal`, but waits like a dialog
 * while another screen lies above its own.
 */
export const AppBottomSheetModal = ({ modalVisible = false, ...rest }: AppBottomSheetModalProps) =>
  useIsInSight() && modalVisible ? <Sheet {...rest} /> : null;

function Sheet({
  closeModal,
  onBack = closeModal,
  snapPoints = ['90%'],
  isScrollable = false,
  innerStyle,
  onIndexChange,
  handleType = 'default',
  children,
}: AppBottomSheetModalProps) {
  const animationConfigs = useBottomSheetTimingConfigs(rising);
  const close = useRef(closeModal);
  useEffect(() => void (close.current = closeModal), [closeModal]);

  // A sheet that is closed while it still rises reports no change, only this.
  function reportClosed() {
    closeModal();
    onIndexChange?.(-1);
  }

  // Made once: a new component would be drawn anew with every change.
  const [HandleWithDiscardButton] = useState(() => () => (
    <View>
      <AppBottomSheetHandleComponent />
      <DiscardButton onPress={() => close.current()} />
    </View>
  ));
  const handles = {
    default: SilentHandle,
    custom: Grabber,
    custom_with_discard_button: HandleWithDiscardButton,
  };

  return (
    <Layer onBack={onBack}>
      <BottomSheet
        {...silentSheet}
        enablePanDownToClose
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        animationConfigs={animationConfigs}
        handleComponent={handles[handleType]}
        backdropComponent={Backdrop}
        style={styles.shadow}
        backgroundStyle={[styles.sheet, innerStyle]}
        onChange={(index) => index >= 0 && onIndexChange?.(index)}
        onClose={reportClosed}
      >
        {isScrollable ? (
          <BottomSheetScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.scrolled}
          >
            {children}
          </BottomSheetScrollView>
        ) : (
          children
        )}
      </BottomSheet>
    </Layer>
  );
}

const Grabber = () => <AppBottomSheetHandleComponent />;

function DiscardButton({ onPress }: { onPress: () => void }) {
  const { getLocale } = useLocale();
  return (
    <Touchable
      isGestureHandlerNeeded
      style={styles.discardButton}
      hitSlop={8}
      accessibilityLabel={getLocale('close')}
      onPress={onPress}
    >
      <Icon of={CircleX} size={28} color={NEWER_COLORS.GRAY} />
    </Touchable>
  );
}

const Backdrop = () => <View style={styles.backdrop} pointerEvents="auto" />;

const styles = StyleSheet.create({
  sheet: { width: '100%', borderRadius: scaleVertical(10), backgroundColor: NEWER_COLORS.WHITE },
  shadow: { boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)', borderRadius: scaleVertical(10) },
  scrolled: { width: '100%', minHeight: '100%' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${NEWER_COLORS.DARK_GRAY}60` },
  discardButton: { position: 'absolute', top: 14, right: 14, zIndex: 1 },
});
