/*
 * Picks a dialog by the reason for which no payment can begin, and gives its button a matching way
 * out. Debts lead one screen back, a missing e-mail leads to the profile, and an expired order is
 * cleared before the customer goes home.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { clearAllOrderFields } from '@/store/order/orderSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { PaymentEmailModal } from '../PaymentEmailModal';
import type { PaymentRefusalReason } from './openPayment';

type PaymentRefusalProps = {
  reason: PaymentRefusalReason;
  orderId: string | number;
  navigation: ScreenProps<'Payment'>['navigation'];
};

/** The service takes no payment for this order. Says why, and leads to where that can be changed. */
export function PaymentRefusal({ reason, orderId, navigation }: PaymentRefusalProps) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  // False when no payment is awaited, since undefined equals no order id. An awaited payment of
  // another order doesn't count either.
  const isPaidPerhaps = useAppSelector(({ profile }) => profile.awaitedPayment?.order.orderId === orderId);

  function startAnew() {
    // Cleared along with the reset, so the closed order isn't carried into the next one.
    dispatch(clearAllOrderFields());
    NavigationService.reset('HomeDrawer');
  }

  // Has no default, so a new reason needs a case of its own or nothing is shown.
  switch (reason) {
    case 'debt':
      return (
        <ModalWindow
          modalVisible
          title={getLocale('you_have_debt_for_prev_session')}
          buttonText={getLocale('ok')}
          onButtonPress={navigation.goBack}
        />
      );
    case 'email':
      return (
        <PaymentEmailModal
          visible
          onPress={() => navigation.replace('Profile', { needBack: true, onNext: navigationResetToHome })}
        />
      );
    // If this very order may have been paid, the words speak of the payment that was left instead
    // of the time that ran out.
    case 'expired':
      return (
        <FailPaymentModal
          visible
          modalHeader={getLocale(isPaidPerhaps ? 'payment_not_possible' : 'session_expired_title')}
          modalText={getLocale(isPaidPerhaps ? 'payment_left' : 'session_expired_text')}
          modalButtonText={getLocale('ok')}
          onPress={startAnew}
        />
      );
  }
}
