import { useState } from 'react';
import type { ComponentProps, ReactNode } from 'react';

import { SuccessModal } from '@/shared/dialogs/SuccessModal';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

type GatewayPaymentProps = Omit<ComponentProps<typeof GatewayPage>, 'onPaid' | 'onRefused'> & {
  paidText: LocaleKey;
  /** The customer has read that it is paid. */
  onPaid: () => void;
  /** The dialog after a refusal. It may open the same order's page again. */
  refusal: (reopen: () => void) => ReactNode;
};

/** Pays an order that exists already, and tells how it went. */
export function GatewayPayment({ paidText, onPaid, refusal, ...page }: GatewayPaymentProps) {
  const { getLocale } = useLocale();
  const [outcome, setOutcome] = useState<'paid' | 'refused'>();

  if (!outcome)
    return (
      <GatewayPage {...page} onPaid={() => setOutcome('paid')} onRefused={() => setOutcome('refused')} />
    );
  if (outcome === 'refused') return refusal(() => setOutcome(undefined));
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
