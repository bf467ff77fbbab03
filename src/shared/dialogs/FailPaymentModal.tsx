import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { PaymentDialog } from './PaymentDialog';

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
    {modalWarningText1 && <TextVelmora look="caption">{modalWarningText1}</TextVelmora>}
    {modalWarningText2 && (
      <TextVelmora font="VelmoraSansHeadBold" size={36} lineHeight={44} color={APP_COLORS.FIRE_RED_3}>
        {modalWarningText2}
      </TextVelmora>
    )}
    {modalWarningText3 && <TextVelmora look="text">{modalWarningText3}</TextVelmora>}
  </PaymentDialog>
);
