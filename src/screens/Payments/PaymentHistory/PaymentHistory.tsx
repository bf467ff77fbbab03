/*
 * Filters the payment schedule down to what is paid and lists it as cards that are given no
 * payment handler. The data come from the same hook as the schedule page, so there is no request
 * for the history alone.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { isPayed } from '../chargeStatus';
import { PaidReceipt } from '../PaidReceipt';
import { PaymentList } from '../PaymentList';
import { ScheduledPaymentCard } from '../ScheduledPaymentCard';
import { useScheduledPayments } from '../useScheduledPayments';

/** What has been paid for the rent in hand. The service tells nothing of earlier ones. */
export function PaymentHistory() {
  const { payments, ...loading } = useScheduledPayments();
  // An empty list is truthy and goes past this line: only a missing one shows the loading state.
  if (!payments) return <Loading {...loading} />;
  const paid = payments.filter(({ status }) => isPayed(status));
  // `date_end` may repeat, so the index makes the keys unique. The heading is left out when
  // nothing is paid, and EmptyList stands alone.
  return (
    <PaymentList
      data={paid}
      keyExtractor={({ date_end }, index) => `${date_end}_${index}`}
      renderItem={({ item, index }) => <ScheduledPaymentCard payment={item} index={index} />}
      ListHeaderComponent={
        paid.length ? (
          <TextVelmora
            look="secondLine"
            color={APP_COLORS.TEXT_DARK_GRAY_3}
            locale="payments_of_this_rent"
            style={styles.heading}
          />
        ) : undefined
      }
      ListEmptyComponent={<EmptyList image={<PaidReceipt />} locale="here_were_no_payments" />}
    />
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: scaleHorizontal(16), paddingBottom: scaleHorizontal(8) },
});
