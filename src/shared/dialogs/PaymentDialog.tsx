/*
 * Lays out the end of a payment as a card inside a modal: a picture if given, a scrolling part
 * with the words, then the buttons. It holds no state. The caller shows and hides the dialog
 * through `visible`, and no press hides it from within, so the handlers must change that value
 * themselves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Button } from '@/shared/buttons/Button';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { dialogCardStyles } from './DialogCard';
import { DialogFrame } from './DialogFrame';
import { ExtendedModal } from './ExtendedModal';

type PaymentDialogProps = {
  visible?: boolean;
  /** The back key. Without it, only the buttons close the dialog. */
  onRequestClose?: () => void;
  /**
   * Turns the card blue and the main button and the words white, all together.
   */
  isBlue?: boolean;
  /**
   * Stands outside the scroll view, so it keeps its place while long texts scroll.
   */
  picture?: ReactNode;
  header: string;
  text?: string;
  /** Stands between the text and the button. */
  children?: ReactNode;
  buttonText: string;
  /**
   * `SuccessModal` hands the same function to `onRequestClose`, so that the back key ends the
   * dialog like the button.
   */
  onPress: () => void;
  /** Leads out, below the main button; it needs both. */
  cancelText?: string;
  onCancel?: () => void;
};

/** The dialog that ends a payment. */
export function PaymentDialog({
  visible,
  onRequestClose,
  isBlue,
  picture,
  header,
  text,
  children,
  buttonText,
  onPress,
  cancelText,
  onCancel,
}: PaymentDialogProps) {
  // Colours the header and the text only. `children` bring their own colour, and the button labels
  // stay blue on either card.
  const color = isBlue ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK;
  return (
    <ExtendedModal visible={visible} animationType="fade" onRequestClose={onRequestClose}>
      <DialogFrame>
        <View style={[dialogCardStyles.card, styles.card, isBlue && styles.blue]}>
          {picture}
          <ScrollView
            style={dialogCardStyles.scroll}
            contentContainerStyle={dialogCardStyles.content}
            alwaysBounceVertical={false}
          >
            <TextVelmora look="pageTitle" color={color}>
              {header}
            </TextVelmora>
            {text && (
              <TextVelmora look="text" color={color}>
                {text}
              </TextVelmora>
            )}
            {children}
          </ScrollView>
          <View style={dialogCardStyles.buttons}>
            <Button style={isBlue && styles.white} onPress={onPress}>
              <TextVelmora font="VelmoraSansTextBold" size={18} color={APP_COLORS.VELMORA_BLUE}>
                {buttonText}
              </TextVelmora>
            </Button>
            {cancelText && onCancel && (
              <Button style={styles.wayOut} onPress={onCancel}>
                <TextVelmora size={18} color={APP_COLORS.VELMORA_BLUE} decoration>
                  {cancelText}
                </TextVelmora>
              </Button>
            )}
          </View>
        </View>
      </DialogFrame>
    </ExtendedModal>
  );
}

/**
 * In the card's style array these come after `dialogCardStyles.card`, so they win where both set
 * the same property.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' }, // the picture reaches to its edges
  blue: { backgroundColor: APP_COLORS.VELMORA_BLUE },
  white: { backgroundColor: APP_COLORS.WHITE },
  wayOut: { backgroundColor: APP_COLORS.TRANSPARENT },
});
