/*
 * Lists the regular payments and debts due for a rent and starts paying them. The answer to
 * askWhatIsDue is split into two groups, each with its own gateway order, and then drawn as one
 * list. Once an order is made, its group is hidden and the payment screen opens; a refusal asks
 * again what is due.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Driving } from '@/api/driving';
import { checkCurrentDebt, makeDebtOrder, makeRegularOrder } from '@/api/payments';
import type { CurrentDebtInfo } from '@/api/payments';
import { SideBySide } from '@/shared/cards/SideBySide';
import { AutoPaymentException } from '@/shared/dialogs/AutoPaymentException';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { useAnswer } from '@/shared/useAnswer';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import { useKept } from '@/shared/useKept';
import { PressGuard } from '@platform/PressGuard';

import { PaymentNotification } from './PaymentNotification';

/** What is due for the rented car. What the customer goes off to pay is hidden until the next answer. */
export function PaymentNotices({ driving }: { driving: Driving }) {
  const navigation = useNavigation();
  const { answer, reload } = useAnswer(() => askWhatIsDue(driving), [driving]);
  const payments = useKept(answer); // a question that fails leaves what is known
  // Remembers the answer from which a regular payment was taken. Debts have a mark of their own,
  // so paying one group leaves the other in sight.
  const [regularInHand, setRegularInHand] = useState<CurrentDebtInfo>();
  const [debtInHand, setDebtInHand] = useState<CurrentDebtInfo>();
  const [showAutoPaymentPopup, setShowAutoPaymentPopup] = useState(false);

  // The mark is set before leaving, so the group is already hidden when the customer comes back.
  // An order in process opens the popup instead, without hiding anything.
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

  // Compared by identity: the answer in hand hides the group, and any new answer object shows it
  // again. Before the first answer both sides are undefined, which gives no notices either.
  const regular = regularInHand !== payments && payments?.regular;
  const debts = debtInHand !== payments && payments?.debt;
  // Each group may be one object, a list or nothing, and flat() evens that out: one regular
  // payment and two debts make three notices, the regular one first. Each carries its order, so
  // the button below needn't know its group.
  const notices = [
    ...[regular || []].flat().map((notice) => ({ ...notice, order: regularOrder })),
    ...[debts || []].flat().map((notice) => ({ ...notice, order: debtOrder })),
  ];
  const closePopup = () => setShowAutoPaymentPopup(false);
  return (
    <>
      <SideBySide>
        {notices.map(({ debt_id, type, result_price, order }) => (
          <PaymentNotification
            key={debt_id}
            typeOrder={driving.type_order}
            type={type}
            price={result_price}
            pending={order.payingId === debt_id}
            onPayPress={() => order.pay(debt_id)}
          />
        ))}
      </SideBySide>
      <PressGuard key={notices.length} />
      <ModalWindowFrame
        visibleState={showAutoPaymentPopup}
        modalWindow={<AutoPaymentException modalClose={closePopup} />}
        modalClose={closePopup}
      />
    </>
  );
}

/** An empty answer is one too: nothing is due. */
const askWhatIsDue = async ({ vehicle }: Driving) => {
  const answer = await checkCurrentDebt(vehicle?.last_id ?? 0);
  // Null becomes an object so that it counts as an answer and replaces notices kept from before.
  // Undefined is passed on unchanged.
  return answer === null ? {} : answer;
};
