import { PaymentDialog } from './PaymentDialog';

type SuccessModalProps = {
  visible?: boolean;
  modalHeader: string;
  modalText?: string;
  modalButtonText: string;
  onPress: () => void;
};

/** A bill is paid. There is only one way on, which the back key takes too. */
export const SuccessModal = ({
  visible,
  modalHeader,
  modalText,
  modalButtonText,
  onPress,
}: SuccessModalProps) => (
  <PaymentDialog
    isBlue
    visible={visible}
    onRequestClose={onPress}
    header={modalHeader}
    text={modalText}
    buttonText={modalButtonText}
    onPress={onPress}
  />
);
