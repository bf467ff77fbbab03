import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { Loader } from '@/shared/loading/Loader';
import { forgetOrder } from '@/store/profile/openOrders';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Layer } from '@packages/ui-kit/layers/Layer';
import type { WebPageProps } from '@platform/WebPage.types';

import { getGatewayStep } from './getGatewayStep';
import type { GatewayOrder } from './getGatewayStep';
import { RemotePage } from './RemotePage';

type GatewayPageProps = Pick<WebPageProps, 'hasStorage'> & {
  /** Change the `key` to open another order, or the same one afresh. */
  order: GatewayOrder;
  /** Written into the page's field for it. Without it, the page is left alone. */
  email?: string;
  /** An example of how to write the name on the card. */
  cardholder?: string;
  /** An address that begins like the form's is the form, even when an outcome's begins so too. */
  looksForForm?: boolean;
  onPaid: () => void;
  onRefused: () => void;
  /** A page did not come after the form: the customer may have paid or not. */
  onLost?: () => void;
};

/** The page tells the outcome before it has asked for its address, by which the service may hear of it. */
const RETURN_TIME = 1000;

/**
 * The payment gateway's own page. It tells the outcome by the address it goes to; a cover then hides it until the
 * screen has opened a dialog or another screen.
 */
export function GatewayPage({
  order,
  email,
  cardholder,
  looksForForm = false,
  onPaid,
  onRefused,
  onLost,
  hasStorage,
}: GatewayPageProps) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<'paid' | 'refused'>();
  const [isReported, setIsReported] = useState(false);
  const [isLost, setIsLost] = useState(false);

  const reportOutcome = useEffectEvent(() => {
    setIsReported(true);
    if (outcome === 'paid') return onPaid();
    dispatch(forgetOrder(order.formUrl));
    onRefused();
  });

  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(reportOutcome, RETURN_TIME);
    return () => clearTimeout(timer);
  }, [outcome]);

  const decide = (told: typeof outcome) => setOutcome((first) => first ?? told);

  function readAddress(address: string) {
    const formUrl = looksForForm ? order.formUrl : ''; // no address is taken for an empty one
    const step = getGatewayStep(address, { ...order, formUrl });
    if (step && step !== 'form') decide(step);
  }

  return (
    <View style={commonStyles.fill}>
      <RemotePage
        address={order.formUrl}
        hasCache={false}
        hasStorage={hasStorage}
        script={email === undefined ? undefined : fillForm(email, cardholder)}
        onAddress={readAddress}
        onGone={() => decide('refused')}
        onLost={() => {
          if (outcome) return; // its address has told it already, whether or not a page stands there
          setIsLost(true);
          onLost?.();
        }}
        whyMissing={isLost ? 'payment_page_lost' : undefined}
      />
      {outcome && <Loader />}
      {/* Who left now would not learn the outcome, and might pay again. */}
      {outcome && !isReported && <Layer fadeTime={0}>{null}</Layer>}
    </View>
  );
}

const setField = (id: string, property: string, text: string, condition = 'field') =>
  `{ const field = document.getElementById('${id}'); if (${condition}) field.${property} = ${JSON.stringify(text)}; }`;

/** The e-mail may be known only after the customer has begun to type one. */
const IS_UNTOUCHED = 'field && field.value.trim() === field.defaultValue.trim()';

const fillForm = (email: string, cardholder?: string) =>
  setField('email', 'value', email, IS_UNTOUCHED) +
  (cardholder ? setField('cardholder', 'placeholder', cardholder) : '');
