/*
 * Shows the whole schedule and starts the payment of one month at a time. A press on a card's
 * button hands its `debt_id` to useGatewayOrder, and the outcome decides: an order leads to its
 * payment page, a refusal reloads the schedule, and a payment already in process opens the popup.
 */
import { useState } from 'react';

import { makeRegularOrder } from '@/api/payments';
import type { ScreenProps } from '@/base/ScreenProps';
import { AutoPaymentException } from '@/shared/dialogs/AutoPaymentException';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import { useOnReturn } from '@/shared/useOnReturn';
import { useLocale } from '@packages/localisation';

import { PaidReceipt } from '../PaidReceipt';
import { PaymentList } from '../PaymentList';
import { ScheduledPaymentCard } from '../ScheduledPaymentCard';
import { useScheduledPayments } from '../useScheduledPayments';

export function PaymentSchedule({ navigation }: ScreenProps<'PaymentSchedule'>) {
  const { getLocale } = useLocale();
  const [showAutoPaymentPopup, setShowAutoPaymentPopup] = useState(false);
  const { payments, reload, ...loading } = useScheduledPayments();
  useOnReturn(reload);
  const { pay, payingId } = useGatewayOrder(makeRegularOrder, {
    onOrder: (order) => navigation.navigate('PeriodicalPayment', { order }),
    onRefused: reload,
    onInProcess: () => setShowAutoPaymentPopup(true),
  });

  // Stands after all hooks, which have to run in the same order on each render.
  if (!payments) return <Loading {...loading} />;
  const closePopup = () => setShowAutoPaymentPopup(false);
  // `payingId` is checked first because a month without a `debt_id` could otherwise equal an unset
  // `payingId` and look pending with no payment under way. While debt 7 is opened, its card is
  // pending and all cards are disabled.
  return (
    <>
      <PaymentList
        data={payments}
        keyExtractor={({ debt_id }, index) => `${debt_id}_${index}`}
        renderItem={({ item, index }) => (
          <ScheduledPaymentCard
            payment={item}
            index={index}
            debtID={item.debt_id}
            toPay={`${getLocale('to_pay_before')} ${item.date_start}`}
            paymentPending={Boolean(payingId) && item.debt_id === payingId}
            disabled={Boolean(payingId)}
            onButtonPressed={() => item.debt_id && pay(item.debt_id)}
          />
        )}
        ListEmptyComponent={<EmptyList image={<PaidReceipt />} locale="at_the_moment_there_was_no_payment" />}
      />
      <ModalWindowFrame
        visibleState={showAutoPaymentPopup}
        modalWindow={<AutoPaymentException modalClose={closePopup} />}
        modalClose={closePopup}
      />
    </>
  );
}
