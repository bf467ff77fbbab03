/*
 * Hands the route's order over to GatewayPayment and decides where each way out leads. A payment
 * made resets navigation to nextRoute, or to RentGoing without one; putting it off leads to
 * RentGoing whatever nextRoute says.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';

import { GatewayPayment } from '../GatewayPayment';

/** Pays the next months of a subscription. */
export function PeriodicalPayment({ route }: ScreenProps<'PeriodicalPayment'>) {
  const { order, nextRoute = 'RentGoing' } = route.params;
  return (
    <GatewayPayment
      order={order}
      paidText="subscription_payment_success"
      onPaid={() => NavigationService.reset<never>(nextRoute)}
      onPutOff={() => NavigationService.reset('RentGoing')}
    />
  );
}
