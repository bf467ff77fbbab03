import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import { PressArea } from '@/shared/buttons/PressArea';
import { StepButton } from '@/shared/buttons/StepButton';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { DialogFrame } from './DialogFrame';
import { ExtendedModal } from './ExtendedModal';

export type AlternativeModalProps = {
  visible?: boolean;
  /** The back key. Without it, only the buttons close the dialog. */
  onRequestClose?: () => void;
  /** Stands above the buttons. `alternativeModalContentStyles` dresses its texts. */
  children?: ReactNode;
  /** Its name in the dialog slot; see `useDialogSlot`. */
  modalName?: string;
  showPrimaryButton?: boolean;
  onPrimaryButtonPress?: () => void;
  primaryButtonText?: LocaleKey;
  showSecondaryButton?: boolean;
  onSecondaryButtonPress?: () => void;
  secondaryButtonText?: LocaleKey;
  /** The content holds an input: the card keeps clear of the keyboard. */
  withKeyboard?: boolean;
  /** Work is under way: a button shows a spinner and ignores presses. Each button's own flag goes first. */
  pending?: boolean;
  primaryButtonPending?: boolean;
  secondaryButtonPending?: boolean;
  primaryButtonDisabled?: boolean;
  secondaryButtonDisabled?: boolean;
};

/** A question or a small form on a card, with up to two buttons. */
export function AlternativeModal({
  visible = false,
  onRequestClose,
  children,
  modalName,
  showPrimaryButton = true,
  onPrimaryButtonPress,
  primaryButtonText = 'well',
  showSecondaryButton = false,
  onSecondaryButtonPress,
  secondaryButtonText = 'cancel',
  withKeyboard = false,
  pending,
  primaryButtonPending = pending,
  secondaryButtonPending = pending,
  primaryButtonDisabled,
  secondaryButtonDisabled,
}: AlternativeModalProps) {
  if (!visible) return null;
  const dialog = (
    <DialogFrame style={[styles.frame, withKeyboard && styles.frameOverKeyboard]}>
      <View style={styles.card}>
        <ScrollView style={styles.content} alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        {showPrimaryButton && (
          <StepButton
            locale={primaryButtonText}
            disabled={primaryButtonDisabled}
            pending={primaryButtonPending}
            style={styles.firstButton}
            onPress={onPrimaryButtonPress}
          />
        )}
        {showSecondaryButton && (
          <StepButton
            kind="out"
            locale={secondaryButtonText}
            disabled={secondaryButtonDisabled}
            pending={secondaryButtonPending}
            style={showPrimaryButton ? styles.secondButton : styles.firstButton}
            onPress={onSecondaryButtonPress}
          />
        )}
      </View>
    </DialogFrame>
  );
  return (
    <ExtendedModal modalName={modalName} visible animationType="fade" onRequestClose={onRequestClose}>
      {withKeyboard ? (
        <KeyboardView style={commonStyles.fill} behavior="padding">
          <PressArea style={commonStyles.fill} onPress={Keyboard.dismiss}>
            {dialog}
          </PressArea>
        </KeyboardView>
      ) : (
        dialog
      )}
    </ExtendedModal>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: scaleHorizontal(16) },
  frameOverKeyboard: { paddingBottom: scaleVertical(16) },
  card: {
    flexShrink: 1,
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: scaleHorizontal(8),
    backgroundColor: APP_COLORS.WHITE,
  },
  // Long content scrolls, so that the buttons stay in sight.
  content: { flexGrow: 0 },
  firstButton: { marginTop: scaleVertical(24) },
  secondButton: { marginTop: scaleVertical(12) },
});
