import { useState } from 'react';
import { useStore } from 'react-redux';

import { isUCSResult } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { TYPES_OF_PAYMENT } from '@/base/payments';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import {
  clearRentIsGoing,
  clearRentIsWait,
  clearSessionID,
  clearVehicleID,
} from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';

import { GatewayPayment } from '../GatewayPayment';
import { useBackKey } from '../useBackKey';

/** Pays what a rent comes to in the end, what a cancelled one has left behind, or the extension of a daily one. */
export function PaymentNew({ navigation, route: { params } }: ScreenProps<'PaymentNew'>) {
  const { dispatch, getState } = useStore<RootState>();
  const { getLocale } = useLocale();
  const { email } = useCustomer();
  const [order] = useState(() => getOrder(params));
  const [rent] = useState(() => {
    const { vehicleID, sessionID } = getState().profile;
    return { vehicleID, sessionID };
  });
  const isExtension = params.typeOfPay === TYPES_OF_PAYMENT.COUNTRY_EXTEND;
  const isCancelled = params.typeOfPay === TYPES_OF_PAYMENT.DEBT_CANCEL_RENT;

  const goBackTwice = () => navigation.pop(2);
  useBackKey(goBackTwice);

  function goOn() {
    if (isExtension) return NavigationService.reset('RentGoing');
    for (const forget of [clearRentIsGoing, clearRentIsWait, clearVehicleID, clearSessionID])
      dispatch(forget());
    if (isCancelled) navigationResetToHome();
    else NavigationService.reset('FinishedSubscribe', rent);
  }

  return (
    <GatewayPayment
      order={order}
      email={email || ' '}
      watchesEveryChange
      opensAnyScheme
      hasStorage={false}
      paidDelay={1000}
      paidText={isCancelled ? 'fine_was_paid' : 'subscription_payment_success'}
      onPaid={goOn}
      refusal={(reopen) =>
        isExtension || isCancelled ? (
          <FailPaymentModal
            visible
            modalHeader={getLocale('payment_not_made')}
            modalText={getLocale('payment_not_made_text_2')}
            modalButtonText={getLocale('try_later')}
            onPress={isCancelled ? navigationResetToHome : goBackTwice}
          />
        ) : (
          <FailPaymentModal
            visible
            modalHeader={getLocale('payment_not_made')}
            modalText={getLocale('payment_not_made_text')}
            modalWarningText1={getLocale('car_will_be_blocked')}
            modalWarningText2={getLocale('five_minutes')}
            modalWarningText3={getLocale('payment_not_made_text_pt2')}
            modalButtonText={getLocale('to_pay')}
            onPress={reopen}
          />
        )
      }
    />
  );
}

function getOrder({ order }: Partial<RouteParams['PaymentNew']> = {}): UCSResult {
  if (isUCSResult(order)) return order;
  if (order?.result) return order.result;
  throw new Error('Bad order param', { cause: order });
}
