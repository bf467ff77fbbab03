import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { Loader } from '@/shared/loading/Loader';
import { WebPage } from '@platform/WebPage';
import type { WebPageProps } from '@platform/WebPage.types';

import { getGatewayStep } from './getGatewayStep';
import type { GatewayOrder } from './getGatewayStep';

type GatewayPageProps = Pick<WebPageProps, 'hasStorage' | 'opensAnyScheme'> & {
  /** Change the `key` to open another order, or the same one afresh. */
  order: GatewayOrder;
  /** Written into the page's field for it. Without it, the page is left alone. */
  email?: string;
  /** An example of how to write the name on the card. */
  cardholder?: string;
  /** Covers the page until its form begins to load. */
  waitsForForm?: boolean;
  /** Looks at every change of the page's address, not only at those that begin to load. */
  watchesEveryChange?: boolean;
  /** Milliseconds that the service needs to hear of a payment. */
  paidDelay?: number;
  onPaid: () => void;
  onRefused: () => void;
};

/**
 * The payment gateway's own page. It tells the outcome by the address it goes to; a cover then hides it until the
 * screen has opened a dialog or another screen.
 */
export function GatewayPage({
  order,
  email,
  cardholder,
  waitsForForm = false,
  watchesEveryChange = false,
  paidDelay = 0,
  onPaid,
  onRefused,
  ...pageSettings
}: GatewayPageProps) {
  const [hasForm, setHasForm] = useState(!waitsForForm);
  const [outcome, setOutcome] = useState<'paid' | 'refused'>();
  const reportOutcome = useEffectEvent(() => (outcome === 'paid' ? onPaid() : onRefused()));

  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(reportOutcome, outcome === 'paid' ? paidDelay : 0);
    return () => clearTimeout(timer);
  }, [outcome, paidDelay]);

  function readAddress(address: string) {
    const step = getGatewayStep(address, waitsForForm ? order : { ...order, formUrl: '' });
    if (step === 'form') setHasForm(true);
    else if (step && !outcome) setOutcome(step);
  }

  return (
    <View style={commonStyles.fill}>
      <WebPage
        {...pageSettings}
        address={order.formUrl}
        hasCache={false}
        script={email === undefined ? undefined : fillForm(email, cardholder)}
        onLoadStart={watchesEveryChange ? undefined : readAddress}
        onNavigationStateChange={watchesEveryChange ? readAddress : undefined}
      />
      {(!hasForm || outcome) && <Loader />}
    </View>
  );
}

const setField = (id: string, property: string, text: string) =>
  `{ const field = document.getElementById('${id}'); if (field) field.${property} = ${JSON.stringify(text)}; }`;

const fillForm = (email: string, cardholder?: string) =>
  setField('email', 'value', email) + (cardholder ? setField('cardholder', 'placeholder', cardholder) : '');
