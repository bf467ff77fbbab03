import { Image, StyleSheet } from 'react-native';

import { PaymentDialog } from '@/shared/dialogs/PaymentDialog';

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
    picture={<Image source={road} style={styles.road} />}
    header={modalHeader}
    text={modalText}
    buttonText={modalButtonText}
    onPress={onPress}
  />
);

const road = require('../../../assets/images/road.webp');

const styles = StyleSheet.create({ road: { width: '100%', height: 'auto', aspectRatio: 343 / 168 } });
