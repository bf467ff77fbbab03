import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { isPayed } from './chargeStatus';

type ChargeButtonProps = {
  status?: string;
  /** Stands in the button's place once there is nothing left to pay. */
  paidText: LocaleKey;
  pending: boolean;
  onPress: () => void;
};

/** Pays the charge whose details are shown. A cancelled one has none. */
export const ChargeButton = ({ status, paidText, pending, onPress }: ChargeButtonProps) =>
  isPayed(status) ? (
    <View style={styles.paid}>
      <TextVelmora look="button" locale={paidText} position="center" />
    </View>
  ) : (
    <StepButton locale="to_pay" pending={pending} onPress={onPress} />
  );

const styles = StyleSheet.create({
  paid: {
    justifyContent: 'center',
    height: scaleHorizontal(48),
    borderWidth: 1,
    borderColor: APP_COLORS.MAIN_DARK,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
});
