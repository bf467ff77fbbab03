import { PaymentDialog } from '@/shared/dialogs/PaymentDialog';

import { RoadPicture } from './RoadPicture';

type SuccessPaymentModalNewProps = {
  visible?: boolean;
  modalHeader: string;
  modalText: string;
  modalButtonText: string;
  onPress: () => void;
};

/** The first payment of an order went through. */
export const SuccessPaymentModalNew = ({
  visible,
  modalHeader,
  modalText,
  modalButtonText,
  onPress,
}: SuccessPaymentModalNewProps) => (
  <PaymentDialog
    visible={visible}
    picture={<RoadPicture />}
    header={modalHeader}
    text={modalText}
    buttonText={modalButtonText}
    onPress={onPress}
  />
);
