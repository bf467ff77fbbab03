import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { useLocale } from '@packages/localisation';

type RefusedPaymentProps = {
  /** Leads to a new order: the gateway takes nothing for this one any more. */
  onPayAgain: () => void;
  onPutOff: () => void;
};

export function RefusedPayment({ onPayAgain, onPutOff }: RefusedPaymentProps) {
  const { getLocale } = useLocale();
  return (
    <FailPaymentModal
      visible
      modalHeader={getLocale('payment_not_made')}
      modalText={getLocale('payment_not_made_text_2')}
      modalButtonText={getLocale('pay_again')}
      onPress={onPayAgain}
      modalCancelButtonText={getLocale('try_later')}
      onPressCancel={onPutOff}
    />
  );
}
