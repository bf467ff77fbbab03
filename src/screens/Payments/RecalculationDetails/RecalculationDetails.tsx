/*
 * Shows what a recalculation consists of and lets the customer pay for it. The charge from the
 * route goes through useCurrentCharge, and the page reads the result rather than the param. A
 * press on the button orders a payment by the charge's id; the order opens DebtPayment, while a
 * refusal loads the charge again. The type of the debt decides which cost blocks stand between the
 * facts and the total.
 */
import { StyleSheet, View } from 'react-native';

import { makeDebtOrder } from '@/api/payments';
import { DEBT_STATUSES, DEBT_TYPES } from '@/base/payments';
import { formatDate } from '@/base/phoneTime';
import type { ScreenProps } from '@/base/ScreenProps';
import { Page } from '@/shared/pages/Page';
import { printPlate } from '@/shared/texts/printPlate';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import { useLocale } from '@packages/localisation';

import { ChargeButton } from '../ChargeButton';
import { isCancelled } from '../chargeStatus';
import { DueSum } from '../DueSum';
import { FineRecalculationRow } from '../FineRecalculationRow';
import { printTitle } from '../printTitle';
import { useCurrentCharge } from '../useCurrentCharge';
import { DaysBlock, FuelBlock, MileageBlock } from './blocks';
import { BlockTitle } from './BlockTitle';

/** How a recalculation comes about. */
export function RecalculationDetails({ navigation, route }: ScreenProps<'RecalculationDetails'>) {
  const locale = useLocale();
  // The button, the blocks and the sum are drawn from this charge, so a reload after a refusal can
  // change them all.
  const { charge: recalculation, reload } = useCurrentCharge(route.params.recalculationDetails);
  const { pay, payingId } = useGatewayOrder(makeDebtOrder, {
    onOrder: (order) =>
      navigation.navigate('DebtPayment', {
        order,
        nextRoute: 'HomeDrawer',
        debtType: DEBT_TYPES.RECALCULATION,
      }),
    onRefused: reload,
  });
  const { _id, status, debtType, details, price, date_debt } = recalculation;
  // The constant is compared with debtType and not with status, in spite of the name
  // DEBT_STATUSES.
  const isCountryEnd = debtType === DEBT_STATUSES.DEBT_END_COUNTRY;

  // The days and fuel blocks may be given nothing: spreading undefined adds no props, and they
  // then render null by themselves. The mileage block needs its props, so details.mileage is
  // checked first. It also stands alone for DEBT_MILEAGE, while a country end can show all three.
  return (
    <Page
      contentContainerStyle={styles.page}
      top={
        !isCancelled(status) && (
          <ChargeButton
            status={status}
            paidText="recalculation_was_paid"
            pending={Boolean(payingId)}
            onPress={() => pay(_id)}
          />
        )
      }
    >
      <View>
        <FineRecalculationRow title="model" text={recalculation.vehicleModel} />
        <FineRecalculationRow title="vehicle_number" text={printPlate(recalculation.vehicleLicense)} />
        <FineRecalculationRow title="recalculation_reason" text={printTitle(recalculation, locale)} />
      </View>
      {isCountryEnd && <DaysBlock {...details?.days} />}
      {isCountryEnd && <FuelBlock {...details?.gasoline} />}
      {(isCountryEnd || debtType === DEBT_STATUSES.DEBT_MILEAGE) && details?.mileage && (
        <MileageBlock {...details.mileage} />
      )}
      <View>
        <BlockTitle title="total" isTotalTitle />
        <FineRecalculationRow title="recalculation_date" text={formatDate(date_debt)} />
      </View>
      <DueSum title="recalculation_sum" sum={price} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 0 } });
