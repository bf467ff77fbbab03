import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { UCSResult } from '@/api/payments';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { toast } from '@platform/toast';

import { GatewayPayment } from './GatewayPayment';

type ChargePaymentProps = {
  /** Without a page to open, the customer is told so and returns. */
  order: UCSResult | undefined;
  paidText: LocaleKey;
  onPaid: () => void;
  /** The payment was refused, and the customer doesn't want to try again now. */
  onPutOff: () => void;
};

/** Pays a charge of a rent. Where it was opened, a new order for the same charge can be had. */
export function ChargePayment({ order, paidText, onPaid, onPutOff }: ChargePaymentProps) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const hasPage = Boolean(order?.formUrl);

  const turnBack = useEffectEvent(() => {
    toast.showLong(getLocale('payment_error_timeout'));
    navigation.goBack();
  });
  useEffect(() => {
    if (!hasPage) turnBack();
  }, [hasPage]);

  if (!order || !hasPage) return null;
  return (
    <GatewayPayment
      order={order}
      paidText={paidText}
      onPaid={onPaid}
      refusal={() => (
        <FailPaymentModal
          visible
          modalHeader={getLocale('payment_not_made')}
          modalText={getLocale('payment_not_made_text_2')}
          modalButtonText={getLocale('pay_again')}
          onPress={navigation.goBack}
          modalCancelButtonText={getLocale('try_later')}
          onPressCancel={onPutOff}
        />
      )}
    />
  );
}
