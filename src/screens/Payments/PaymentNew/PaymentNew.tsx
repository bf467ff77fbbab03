import { useState } from 'react';

import { isUCSResult } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { TYPES_OF_PAYMENT } from '@/base/payments';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { useBackKey } from '@/shared/useBackKey';
import { forgetRent } from '@/store/profile/forgetRent';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useCustomer } from '@packages/customer-profile';

import { GatewayPayment } from '../GatewayPayment';

/** Pays what a rent comes to in the end, what a cancelled one has left behind, or the extension of a daily one. */
export function PaymentNew({ navigation, route: { params } }: ScreenProps<'PaymentNew'>) {
  const dispatch = useAppDispatch();
  const { email } = useCustomer();
  const [order] = useState(() => getOrder(params));
  const { vehicleID, sessionID } = params;
  const isExtension = params.typeOfPay === TYPES_OF_PAYMENT.COUNTRY_EXTEND;
  const isCancelled = params.typeOfPay === TYPES_OF_PAYMENT.DEBT_CANCEL_RENT;

  // An extension returns to its calendar, past the terms; the others to the bill.
  const leave = () => navigation.pop(isExtension ? 2 : 1);
  useBackKey(leave);

  function goOn() {
    if (isExtension) return NavigationService.reset('RentGoing');
    // The bill of an earlier rent comes without a car: the rent in hand goes on.
    if (isCancelled || vehicleID) dispatch(forgetRent());
    if (isCancelled) navigationResetToHome();
    else NavigationService.reset('FinishedSubscribe', { vehicleID, sessionID });
  }

  return (
    <GatewayPayment
      order={order}
      email={email || ' '}
      hasStorage={false}
      paidText={isCancelled ? 'fine_was_paid' : 'subscription_payment_success'}
      onPaid={goOn}
      onPutOff={isCancelled ? navigationResetToHome : leave}
    />
  );
}

function getOrder({ order }: Partial<RouteParams['PaymentNew']> = {}): UCSResult {
  if (isUCSResult(order)) return order;
  if (order?.result) return order.result;
  throw new Error('Bad order param', { cause: order });
}
