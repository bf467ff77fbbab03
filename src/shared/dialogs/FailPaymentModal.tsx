import { APP_COLORS } from '@/base/look/APP_COLORS';

import { Paragraph } from '@/shared/texts/Paragraph';
import { PaymentDialog } from './PaymentDialog';
import { TextVelmora } from '@/shared/texts/TextVelmora';

type FailPaymentModalProps = {
  visible?: boolean;
  modalHeader: string;
  modalText: string;
  modalWarningText1?: string;
  /** The one thing to see at once, such as the time that is left. */
  modalWarningText2?: string;
  modalWarningText3?: string;
  modalButtonText: string;
  onPress: () => void;
  /** The way out; it needs both. */
  modalCancelButtonText?: string;
  onPressCancel?: () => void;
};

/** A payment failed, or something else needs an answer. Only its buttons close it. */
export const FailPaymentModal = ({
  visible,
  modalHeader,
  modalText,
  modalWarningText1,
  modalWarningText2,
  modalWarningText3,
  modalButtonText,
  onPress,
  modalCancelButtonText,
  onPressCancel,
}: FailPaymentModalProps) => (
  <PaymentDialog
    visible={visible}
    header={modalHeader}
    text={modalText}
    buttonText={modalButtonText}
    onPress={onPress}
    cancelText={modalCancelButtonText}
    onCancel={onPressCancel}
  >
    {modalWarningText1 && (
      <TextVelmora size={12} lineHeight={16}>
        {modalWarningText1}
      </TextVelmora>
    )}
    {modalWarningText2 && (
      <TextVelmora font="VelmoraSansHeadBold" size={36} lineHeight={44} color={APP_COLORS.FIRE_RED_3}>
        {modalWarningText2}
      </TextVelmora>
    )}
    {modalWarningText3 && <Paragraph>{modalWarningText3}</Paragraph>}
  </PaymentDialog>
);
