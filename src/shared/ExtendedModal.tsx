import { Portal } from '@gorhom/portal';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance, StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import { useStore } from 'react-redux';

import { styles as sharedStyles } from '@/base/look/styles';
import { setModalOpened } from '@/store/appState/appStateSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { onBackKey } from '@platform/onBackKey';
import { randomId } from '@platform/randomId';

type ExtendedModalProps = {
  /** Its name in the slot, read once. Only flows that keep the slot over several dialogs need one. */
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

/**
 * A dialog over the whole window. The application shows one at a time: the one whose name stands in
 * `appState.openedModal`, the slot. Any other that wants to open waits until the slot is free.
 */
export function ExtendedModal({
  modalName,
  visible = false,
  children,
  animationType,
  onRequestClose,
  style,
  contentContainerStyle = sharedStyles.fill,
  contentContainerProps,
}: ExtendedModalProps) {
  const [name] = useState(() => modalName || `UNKNOWN_${randomId()}`);
  const openedModal = useAppSelector((state) => state.appState.openedModal);
  const isShown = visible && openedModal === name;
  useSlot(name, visible, openedModal);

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
        role="dialog"
        aria-modal
        exiting={fades ? FadeOut.duration(200) : undefined}
        style={[StyleSheet.absoluteFill, fades && fadeIn, style]}
      >
        <FocusStart />
        <View style={contentContainerStyle} {...contentContainerProps}>
          {children}
        </View>
      </Animated.View>
    </Portal>
  );
}

const fadeIn: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 200,
};

/** Takes the slot when it is free and the dialog wants to open, and gives it back afterwards. */
function useSlot(name: string, visible: boolean, openedModal: string | null) {
  const store = useStore<RootState>();
  const hasTakenSlot = useRef(name.startsWith('UNKNOWN_'));

  useEffect(() => {
    // Of several dialogs that wait, the first one takes the slot: the others see that here.
    const { openedModal: holder } = store.getState().appState;
    if (!holder && visible) {
      hasTakenSlot.current = true;
      store.dispatch(setModalOpened(name));
    } else if (holder === name && !visible) {
      store.dispatch(setModalOpened(null));
    }
  }, [store, name, visible, openedModal]);

  useEffect(
    () => () => {
      // Whoever wrote the name into the slot frees it. A flow does that itself, after its last dialog.
      const isHolder = store.getState().appState.openedModal === name;
      if (isHolder && hasTakenSlot.current) store.dispatch(setModalOpened(null));
    },
    [store, name],
  );
}

/** Keyboard and screen reader go on from here, unless the content takes the focus itself. */
const FocusStart = () => <View tabIndex={-1} ref={takeFocus} />;
const takeFocus = (view: HostInstance | null) => view?.focus();
