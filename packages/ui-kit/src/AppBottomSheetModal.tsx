import BottomSheet, { BottomSheetBackdrop, useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import type { BottomSheetBackdropProps, BottomSheetProps } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { ReactNode, Ref, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { useLocale } from '@packages/localisation';
import { SCREEN_HEIGHT, scaleVertical } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';
import { Layer } from './layers/Layer';
import { rising, SilentHandle, silentSheet } from './layers/sheetParts';

/** @public As high as a sheet can be. */
export const MODAL_MAX_HEIGHT = SCREEN_HEIGHT - scaleVertical(12) - (initialWindowMetrics?.insets.top ?? 0),
  MAX_HEIGHT_SNAP_POINT = [MODAL_MAX_HEIGHT];

export type BottomSheetHandle = Pick<BottomSheet, 'snapToIndex'> & { present(): void; dismiss(): void };

type AppBottomSheetModalProps = {
  ref?: Ref<BottomSheetHandle>;
  /** Its changes open and close the sheet. One that the customer closed waits for the next change. */
  isVisible?: boolean;
  /** Heights at which the sheet rests, the lowest first. */
  snapPoints?: BottomSheetProps['snapPoints'];
  innerStyle?: StyleProp<ViewStyle>;
  /** A closed sheet is gone. Otherwise it keeps its content, and `snapToIndex` brings it back. */
  enableDismissOnClose?: boolean;
  /** The content can be dragged, not only the handle. */
  isEnableContentPanningGesture?: boolean;
  /** The customer can't close the sheet. */
  isNotDismissible?: boolean;
  /** The sheet can be dragged beyond its highest position. */
  overDrag?: boolean;
  /** The sheet is gone, whoever closed it. */
  onClose?: () => void;
  /** The position among `snapPoints`, or -1. */
  onChange?: (index: number) => void;
  setBottomSheetModalRef?: (sheet: RefObject<BottomSheet | null>) => void;
  children?: ReactNode;
};

/** The kit's own sheet, over the whole application. */
export function AppBottomSheetModal({
  ref,
  isVisible = false,
  snapPoints = MAX_HEIGHT_SNAP_POINT,
  innerStyle,
  enableDismissOnClose = true,
  isEnableContentPanningGesture = true,
  isNotDismissible = false,
  overDrag = true,
  onClose,
  onChange,
  setBottomSheetModalRef,
  children,
}: AppBottomSheetModalProps) {
  const { getLocale } = useLocale();
  const [state, setState] = useState<'gone' | 'closed' | 'open'>('gone');
  const sheet = useRef<BottomSheet>(null);
  const animationConfigs = useBottomSheetTimingConfigs(rising);

  function present() {
    setState('open');
    sheet.current?.snapToIndex(0); // one that is just closing turns round
  }
  function leave() {
    setState('gone');
    onClose?.();
  }
  function dismiss() {
    if (state === 'gone') return;
    if (enableDismissOnClose) sheet.current?.close();
    else leave();
  }
  const handle = useRef<BottomSheetHandle>(null);
  useImperativeHandle(handle, () => ({
    present,
    dismiss,
    snapToIndex: (...target) => sheet.current?.snapToIndex(...target),
  }));
  useImperativeHandle(ref, () => handle.current!);
  useEffect(() => {
    if (isVisible) handle.current?.present();
    else handle.current?.dismiss();
  }, [isVisible]);
  useEffect(() => setBottomSheetModalRef?.(sheet), [setBottomSheetModalRef]);

  const closeLabel = getLocale('close');
  // A new function would be a new component, drawn from the start with every change.
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={isNotDismissible ? 'none' : 'close'}
        accessible={!isNotDismissible}
        accessibilityRole={isNotDismissible ? null : 'button'}
        accessibilityLabel={isNotDismissible ? null : closeLabel}
        accessibilityHint=""
      />
    ),
    [isNotDismissible, closeLabel],
  );

  if (state === 'gone') return null;
  return (
    <Layer isOpen={state === 'open'} onBack={() => !isNotDismissible && sheet.current?.close()}>
      <BottomSheet
        {...silentSheet}
        ref={sheet}
        snapPoints={snapPoints}
        animationConfigs={animationConfigs}
        enableDynamicSizing={false}
        enablePanDownToClose={!isNotDismissible}
        enableContentPanningGesture={isEnableContentPanningGesture}
        enableOverDrag={overDrag}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        activeOffsetY={[-1, 1]}
        failOffsetX={[-5, 5]}
        handleComponent={SilentHandle}
        backdropComponent={renderBackdrop}
        style={styles.shadow}
        backgroundStyle={[styles.sheet, innerStyle]}
        onChange={(index) => {
          if (index >= 0) setState('open');
          onChange?.(index);
        }}
        onClose={() => (enableDismissOnClose ? leave() : setState('closed'))}
      >
        {children}
      </BottomSheet>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: { borderRadius: scaleVertical(10), backgroundColor: APP_COLORS.WHITE },
  shadow: { borderRadius: scaleVertical(10), boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)' },
});
