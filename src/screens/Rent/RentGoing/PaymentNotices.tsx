import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { makeDebtOrder, makeRegularOrder } from '@/api/payments';
import type { CurrentDebtInfo } from '@/api/payments';
import { SideBySide } from '@/shared/cards/SideBySide';
import { AutoPaymentException } from '@/shared/dialogs/AutoPaymentException';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import { useSteady } from '@/shared/useSteady';

import { PaymentNotification } from './PaymentNotification';
import { RentDialog } from './RentDialog';

type PaymentNoticesProps = {
  payments?: CurrentDebtInfo;
  typeOrder: string;
  /** What is due may have changed. */
  reload: () => void;
};

/** What is due for the rented car. What the customer goes off to pay is hidden until the next answer. */
export function PaymentNotices({ payments, typeOrder, reload }: PaymentNoticesProps) {
  const navigation = useNavigation();
  const [regularInHand, setRegularInHand] = useState<CurrentDebtInfo>();
  const [debtInHand, setDebtInHand] = useState<CurrentDebtInfo>();
  const [showAutoPaymentPopup, setShowAutoPaymentPopup] = useState(false);

  const regularOrder = useGatewayOrder(makeRegularOrder, {
    onOrder: (order) => {
      setRegularInHand(payments);
      navigation.navigate('PeriodicalPayment', { order });
    },
    onRefused: reload,
    onInProcess: () => setShowAutoPaymentPopup(true),
  });
  const debtOrder = useGatewayOrder(makeDebtOrder, {
    onOrder: (order) => {
      setDebtInHand(payments);
      navigation.navigate('DebtPayment', { order });
    },
    onRefused: reload,
  });

  const regular = payments?.regular;
  // What is in hand keeps its place: if it is still due, the next answer may come late.
  const notices = useSteady(
    [
      ...(regular ? [{ ...regular, order: regularOrder, isInHand: regularInHand === payments }] : []),
      ...[payments?.debt ?? []].flat().map((debt) => ({
        ...debt,
        order: debtOrder,
        isInHand: debtInHand === payments,
      })),
    ],
    ({ debt_id }) => debt_id,
  ).filter(({ isInHand }) => !isInHand);
  const closePopup = () => setShowAutoPaymentPopup(false);
  return (
    <>
      <SideBySide>
        {notices.map(({ debt_id, type, result_price, order }) => (
          <PaymentNotification
            key={debt_id}
            typeOrder={typeOrder}
            type={type}
            price={result_price}
            pending={order.payingId === debt_id}
            onPayPress={() => order.pay(debt_id)}
          />
        ))}
      </SideBySide>
      <RentDialog
        visibleState={showAutoPaymentPopup}
        modalWindow={<AutoPaymentException modalClose={closePopup} />}
        modalClose={closePopup}
      />
    </>
  );
}
