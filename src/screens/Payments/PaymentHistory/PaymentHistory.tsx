import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';

import { isPayed } from '../chargeStatus';
import { PaymentList } from '../PaymentList';
import { ScheduledPaymentCard } from '../ScheduledPaymentCard';
import { useScheduledPayments } from '../useScheduledPayments';

export function PaymentHistory() {
  const { payments, ...loading } = useScheduledPayments();
  if (!payments) return <Loading {...loading} />;
  return (
    <PaymentList
      data={payments.filter(({ status }) => isPayed(status))}
      keyExtractor={({ date_end }, index) => `${date_end}_${index}`}
      renderItem={({ item, index }) => <ScheduledPaymentCard payment={item} index={index} />}
      ListEmptyComponent={<EmptyList locale="here_were_no_payments" />}
    />
  );
}
