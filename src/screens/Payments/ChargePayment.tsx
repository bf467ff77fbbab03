/*
 * Passes an order that has a payment page on to GatewayPayment, and leaves the screen with a
 * message when there is none.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { ComponentProps } from 'react';

import type { UCSResult } from '@/api/payments';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { GatewayPayment } from './GatewayPayment';

type ChargePaymentProps = Pick<ComponentProps<typeof GatewayPayment>, 'paidText' | 'onPaid' | 'onPutOff'> & {
  /** Without a page to open, the customer is told so and returns. */
  order: UCSResult | undefined;
};

/** Pays a charge of a rent. */
export function ChargePayment({ order, ...payment }: ChargePaymentProps) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  // A missing order and an empty `formUrl` count alike.
  const hasPage = Boolean(order?.formUrl);

  // As an effect event it sees the latest navigation and language without being a dependency, so a
  // change of either does not show the toast and go back a second time.
  const turnBack = useEffectEvent(() => {
    toast.showLong(getLocale('payment_error_timeout'));
    navigation.goBack();
  });
  useEffect(() => {
    if (!hasPage) turnBack();
  }, [hasPage]);

  // `order` is tested again for the type checker, since the boolean alone does not rule out
  // undefined.
  return order && hasPage ? <GatewayPayment order={order} {...payment} /> : null;
}
