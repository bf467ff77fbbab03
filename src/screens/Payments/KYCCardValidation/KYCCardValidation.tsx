import { useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { Loader } from '@/shared/loading/Loader';

import { GatewayPage } from '../GatewayPage';
import { PaymentDisclaimer } from '../PaymentDisclaimer';
import { BindingFailure } from './BindingFailure';
import { useCardBinding } from './useCardBinding';

const SAMPLE_CARDHOLDER = 'ANNA SMIRNOVA';

/** Binds a bank card on the gateway's page. */
export function KYCCardValidation(props: ScreenProps<'KYCCardValidation'>) {
  const [showDisclaimer, setShowDisclaimer] = useState(true);
  const { order, problem, onValidated, onRefused, retry } = useCardBinding(props);

  if (showDisclaimer) return <PaymentDisclaimer onButtonPress={() => setShowDisclaimer(false)} />;
  if (problem) return <BindingFailure problem={problem} onRetry={retry} />;
  if (!order) return <Loader />;
  return (
    <GatewayPage
      key={order.orderId}
      order={order}
      email={props.route.params?.email ?? ''}
      cardholder={SAMPLE_CARDHOLDER}
      waitsForForm
      opensAnyScheme
      paidDelay={500}
      onPaid={onValidated}
      onRefused={onRefused}
    />
  );
}
