import { Portal } from '@gorhom/portal';
import { use, useEffect, useEffectEvent, useId } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance, StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { styles as commonStyles } from '@/base/look/styles';
import { onBackKey } from '@platform/onBackKey';
import { PressGuard } from '@platform/PressGuard';

import { DialogCoverContext } from './DialogCoverContext';
import { useDialogSlot } from './useDialogSlot';

type ExtendedModalProps = {
  /** Its name in the slot: see `useDialogSlot`. */
  modalName?: string;
  visible?: boolean;
  children?: ReactNode;
  animationType?: 'fade' | 'none';
  /** The customer pressed the back key. Without it, only the dialog's own buttons close it. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  contentContainerProps?: ViewProps;
};

/** A dialog over the whole window. When another one is open, it waits. */
export function ExtendedModal({
  modalName,
  visible = false,
  children,
  animationType,
  onRequestClose,
  style,
  contentContainerStyle = commonStyles.fill,
  contentContainerProps,
}: ExtendedModalProps) {
  const isShown = useDialogSlot(visible, modalName);
  // The host would go on with the views of the dialog before, and with what stands in their fields.
  const key = useId();

  const setIsCovered = use(DialogCoverContext);
  useEffect(() => {
    if (!isShown) return;
    setIsCovered(true);
    return () => setIsCovered(false);
  }, [isShown, setIsCovered]);

  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!isShown) return;
    return onBackKey(() => {
      close();
      return true;
    });
  }, [isShown]);

  if (!isShown) return null;
  const fades = animationType === 'fade';
  return (
    <Portal>
      <Animated.View
        key={key}
        role="dialog"
        aria-modal
        exiting={fades ? FadeOut.duration(200) : undefined}
        style={[StyleSheet.absoluteFill, fades && fadeIn, style]}
      >
        <FocusStart />
        <View style={contentContainerStyle} {...contentContainerProps}>
          {children}
        </View>
        <PressGuard />
      </Animated.View>
    </Portal>
  );
}

const fadeIn: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 200,
};

/** Keyboard and screen reader go on from here, unless the content takes the focus itself. */
const FocusStart = () => <View tabIndex={-1} ref={takeFocus} />;
const takeFocus = (view: HostInstance | null) => view?.focus();
