import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ComponentProps } from 'react';

import { SuccessModal } from '@/shared/dialogs/SuccessModal';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

import { RefusedPayment } from './RefusedPayment';

type GatewayPaymentProps = Omit<ComponentProps<typeof GatewayPage>, 'onPaid' | 'onRefused'> & {
  paidText: LocaleKey;
  /** The customer has read that it is paid. */
  onPaid: () => void;
  /** The payment was refused, and the customer doesn't want to try again now. */
  onPutOff: () => void;
};

/** Pays an order that exists already, and tells how it went. Another can be had where it was opened. */
export function GatewayPayment({ paidText, onPaid, onPutOff, ...page }: GatewayPaymentProps) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const [outcome, setOutcome] = useState<'paid' | 'refused'>();

  if (!outcome)
    return (
      <GatewayPage {...page} onPaid={() => setOutcome('paid')} onRefused={() => setOutcome('refused')} />
    );
  if (outcome === 'refused') return <RefusedPayment onPayAgain={navigation.goBack} onPutOff={onPutOff} />;
  return (
    <SuccessModal
      visible
      modalHeader={getLocale('payment_made')}
      modalText={getLocale(paidText)}
      modalButtonText={getLocale('success')}
      onPress={onPaid}
    />
  );
}
