/*
 * Leads a customer from a disclaimer through the gateway's form to the bound card. The order is
 * requested as soon as the screen mounts, and the step alone decides what is shown. A refusal
 * leads back to the form with a new order, while a success hands the screen's props on to
 * BoundCard.
 */
import { useState } from 'react';

import { bindCard } from '@/api/cards';
import { getAccessToken } from '@/api/getAccessToken';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { resetCardValidationNeeded } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

import { PaymentDisclaimer } from '../PaymentDisclaimer';
import { BindingFailure } from './BindingFailure';
import { BoundCard } from './BoundCard';

const SAMPLE_CARDHOLDER = 'ANNA SMIRNOVA';

/** Binds a bank card on the gateway's page. */
export function KYCCardValidation(props: ScreenProps<'KYCCardValidation'>) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<'disclaimer' | 'form' | 'refused' | 'bound'>('disclaimer');
  // Only a change of this number makes useAnswer ask for another order after a refusal.
  const [attempt, setAttempt] = useState(1);
  const { answer: order, ...loading } = useAnswer(openCardForm, [attempt]); // loads behind the disclaimer

  function tryAgain() {
    // From attempt 1 this gives 2. The disclaimer isn't shown again, since the step goes straight
    // to the form.
    setAttempt(attempt + 1);
    setStep('form');
  }

  function onPaid() {
    dispatch(resetCardValidationNeeded());
    setStep('bound');
  }

  if (step === 'disclaimer')
    return (
      <PaymentDisclaimer onButtonPress={() => setStep('form')}>
        <TextVelmora look="text" locale="card_binding_reason" />
      </PaymentDisclaimer>
    );
  if (step === 'refused') return <BindingFailure onRetry={tryAgain} />;
  if (step === 'bound') return <BoundCard {...props} />;
  // Reached only in the form step. The key below gives every order id a freshly mounted page.
  if (!order) return <Loading {...loading} />;
  return (
    <GatewayPage
      key={order.orderId}
      order={order}
      email={props.route.params?.email ?? ''}
      cardholder={SAMPLE_CARDHOLDER}
      looksForForm
      onPaid={onPaid}
      onRefused={() => setStep('refused')}
    />
  );
}

/** The gateway's order for a new card; nothing when there is no form to show. */
async function openCardForm() {
  // A rejection isn't caught here but passes to useAnswer. An answer without a form address counts
  // as no order.
  const order = await bindCard(await getAccessToken());
  return isGoodAnswer(order) && order.formUrl ? order : undefined;
}
