import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { Layer } from '@packages/ui-kit/layers/Layer';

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

/** A dialog over the whole window. While another one is open, or another screen covers its own, it waits. */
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
  if (!isShown) return null;
  return (
    <Layer fadeTime={animationType === 'fade' ? 200 : 0} style={style} onBack={onRequestClose}>
      <View style={contentContainerStyle} {...contentContainerProps}>
        {children}
      </View>
    </Layer>
  );
}
