/*
 * Shows one fine: its facts, the sums that the company paid, what the customer owes, and the
 * photos. The fine from the route passes through useCurrentCharge, and the record that comes out
 * of it is the one drawn and paid. The button asks for an order by the fine's _id; the order opens
 * DebtPayment, while a refusal loads the fine again.
 */
import { StyleSheet, View } from 'react-native';

import type { FineRecord } from '@/api/fines';
import { makeDebtOrder } from '@/api/payments';
import { DEBT_TYPES } from '@/base/payments';
import type { ScreenProps } from '@/base/ScreenProps';
import { Quiet } from '@/shared/cards/Quiet';
import { Page } from '@/shared/pages/Page';
import { printPlate } from '@/shared/texts/printPlate';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { ChargeButton } from '../ChargeButton';
import { isCancelled } from '../chargeStatus';
import { DueSum } from '../DueSum';
import { FineRecalculationRow } from '../FineRecalculationRow';
import { useCurrentCharge } from '../useCurrentCharge';
import { PhotoCarousel } from './PhotoCarousel';

/** A fine as the authority has written it, what of it the customer pays, and the camera's photos. */
export function FineDetails({ navigation, route }: ScreenProps<'FineDetails'>) {
  const { charge: fine, reload } = useCurrentCharge(route.params.fineDetails);
  const { pay, payingId } = useGatewayOrder(makeDebtOrder, {
    // The debtType makes DebtPayment go to the list of fines whether the order is paid or put off.
    // Without it, a paid order would reset the navigation to HomeDrawer.
    onOrder: (order) => navigation.navigate('DebtPayment', { order, debtType: DEBT_TYPES.FINE }),
    onRefused: reload,
  });

  // A cancelled fine gets no button, as `top` is then false. One fine is all that can be paid
  // here, so any payingId means that its order is being made. The photos are drawn only from a
  // real array, and an empty one is left to PhotoCarousel, which then draws nothing.
  return (
    <Page
      contentContainerStyle={styles.page}
      top={
        !isCancelled(fine.status) && (
          <ChargeButton
            status={fine.status}
            paidText="fine_was_paid"
            pending={Boolean(payingId)}
            onPress={() => pay(fine._id)}
          />
        )
      }
    >
      <View>
        <View style={styles.car}>
          <FineRecalculationRow title="model" text={fine.vehicleName} style={styles.half} />
          <FineRecalculationRow
            title="vehicle_number"
            text={printPlate(fine.vehicleLicense)}
            style={styles.half}
          />
        </View>
        <FineRecalculationRow title="payment_issuer_name" text={fine.payment_issuer_name} />
        <FineRecalculationRow title="resolution_number" text={fine.resolution_number} />
        <FineRecalculationRow title="time" text={fine.date_decision} />
        <FineRecalculationRow title="place" text={fine.location} type="place" />
        <FineRecalculationRow title="koap_code" text={fine.koap_code} />
      </View>
      {fine.koap_text && (
        <Quiet style={styles.law}>
          <TextVelmora look="secondLine">{fine.koap_text}</TextVelmora>
        </Quiet>
      )}
      <Sums {...fine} />
      <DueSum title="to_pay_by_client" sum={fine.price} />
      {Array.isArray(fine.savedPhotos) && <PhotoCarousel photos={fine.savedPhotos} />}
    </Page>
  );
}

function Sums({
  id20_total_amount,
  company_pay_with_discount,
  company_pay_without_discount,
  company_price_percent,
}: FineRecord) {
  // Equal amounts mean that there was no discount: 500 and 500 give the plain title, 250 and 500
  // the one that names a discount. Two missing amounts count as equal too. The amount with the
  // discount can be shown in both cases, because without a discount it is the same as the other.
  const hadDiscount = company_pay_with_discount !== company_pay_without_discount;
  return (
    <View style={styles.sums}>
      <Sum title="fine_sum" sum={id20_total_amount} />
      <Sum
        title={hadDiscount ? 'payed_by_company_with_discount' : 'payed_by_company'}
        sum={company_pay_with_discount}
      />
      <Sum title="price_comission" sum={company_price_percent} />
    </View>
  );
}

/**
 * A missing sum is printed as 0, so the line stays in place when the record lacks the amount.
 */
const Sum = ({ title, sum = 0 }: { title: LocaleKey; sum?: number }) => (
  <View style={styles.sum}>
    <TextVelmora look="secondLine" locale={title} style={styles.half} />
    <TextVelmora look="text">{printPrice(sum)}</TextVelmora>
  </View>
);

/**
 * `half` does two jobs: the two rows in `car` share the width equally through it, while in a Sum
 * it lets the title take whatever the price leaves.
 */
const styles = StyleSheet.create({
  page: { gap: scaleVertical(12), paddingTop: 0 },
  car: { flexDirection: 'row', gap: scaleHorizontal(16) },
  half: { flex: 1 },
  law: { backgroundColor: '#f7f7f7' },
  sums: {
    gap: scaleHorizontal(4),
    paddingBottom: scaleHorizontal(8),
    borderBottomWidth: 1,
    borderColor: '#dbdbdb',
  },
  sum: { flexDirection: 'row', alignItems: 'baseline', gap: scaleHorizontal(16) },
});
