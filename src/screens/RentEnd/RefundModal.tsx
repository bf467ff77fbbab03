/*
 * Shows the sum of a refund between two pieces of text and asks for a confirmation.
 */
import { View } from 'react-native';

import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles as styles } from '@/shared/dialogs/alternativeModalContentStyles';
import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleVertical } from '@packages/scaling';

/**
 * The dialog keeps no state. Its parent decides by `visible` whether it is open, so `onClose` and
 * `onConfirm` have to change that themselves if it should disappear. `refund` is displayed as it
 * comes, without a calculation here.
 */
type RefundModalProps = { visible: boolean; refund: number; onClose: () => void; onConfirm: () => void };

/** Tells what comes back to the customer's card, and when. */
export const RefundModal = ({ visible, refund, onClose, onConfirm }: RefundModalProps) => (
  <AlternativeModal visible={visible} onRequestClose={onClose} onPrimaryButtonPress={onConfirm}>
    <TextVelmora locale="refund" style={styles.modalHeaderText} />
    <TextVelmora locale="refund_text_pt1" style={styles.modalText} />
    <View style={{ marginTop: scaleVertical(12) }}>
      <Price sum={refund} look="bannerTitle" />
    </View>
    <TextVelmora locale="refund_text_pt2" style={styles.modalText} />
  </AlternativeModal>
);
