/*
 * Hands an order that exists already to the gateway payment and decides where the customer goes
 * afterwards. With a debtType both outcomes lead to the list of fines; without one, paying resets
 * the navigation to nextRoute and putting off goes one screen back.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';

import { GatewayPayment } from '../GatewayPayment';

/** Pays a debt of the rent, a fine or a recalculation. */
export function DebtPayment({ navigation, route }: ScreenProps<'DebtPayment'>) {
  const { order, debtType, nextRoute = 'HomeDrawer' } = route.params;
  const returnToList = () => navigation.navigate('FineList', { needsUpdate: true });
  return (
    <GatewayPayment
      order={order}
      paidText="mileage_recalculation_2"
      onPaid={debtType ? returnToList : () => NavigationService.reset<never>(nextRoute)}
      onPutOff={debtType ? returnToList : navigation.goBack}
    />
  );
}
