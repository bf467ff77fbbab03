/*
 * Shows a payment dialog whose picture is a car laid over a road, followed by what was paid for
 * and how much. The caller supplies the texts and controls visibility; the car and the sum are
 * optional and leave out their line when they are not given.
 */
import { Image, StyleSheet, View } from 'react-native';

import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { PaymentDialog } from '@/shared/dialogs/PaymentDialog';
import { Fact } from '@/shared/rows/Fact';
import { Price } from '@/shared/texts/Price';

type SuccessPaymentModalNewProps = {
  visible?: boolean;
  modalHeader: string;
  modalText: string;
  /** What has been paid for. */
  car?: string;
  /** Its path. Without it, another car of ours stands there. */
  carPicture?: string;
  /**
   * A sum of 0 counts as none, so no "paid" line appears for it.
   */
  sum?: number;
  modalButtonText: string;
  onPress: () => void;
};

/** The first payment of an order went through. */
export const SuccessPaymentModalNew = ({
  visible,
  modalHeader,
  modalText,
  car,
  carPicture,
  sum,
  modalButtonText,
  onPress,
}: SuccessPaymentModalNewProps) => (
  <PaymentDialog
    visible={visible}
    picture={
      <View>
        <Image source={road} style={styles.road} />
        <CustomFastImage
          source={carPicture ? { uri: getSizedImageUrl(carPicture) } : anyCar}
          contentPosition="bottom"
          style={styles.car}
        />
      </View>
    }
    header={modalHeader}
    text={modalText}
    buttonText={modalButtonText}
    onPress={onPress}
  >
    {car && (
      <Fact isInLine label="car">
        {car}
      </Fact>
    )}
    {Boolean(sum) && (
      <Fact isInLine label="paid">
        <Price sum={sum!} />
      </Fact>
    )}
  </PaymentDialog>
);

/**
 * Read when the dialog renders, by which time the module has been evaluated, so it may stand below
 * the component.
 */
const road = require('../../../assets/images/road.webp');
const anyCar = require('../../../assets/images/home_banners/session-prolongation.webp');

/**
 * The road sets the size of the picture and the car is placed in percentages of it. With a width
 * of 343 the road is 168 high, and the car gets 75% of that, 126, and 84% of the width, about 288.
 */
const styles = StyleSheet.create({
  road: { width: '100%', height: 'auto', aspectRatio: 343 / 168 },
  car: { position: 'absolute', top: '20%', right: '8%', bottom: '5%', left: '8%' },
});
