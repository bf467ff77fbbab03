/*
 * Shows the screen that fits the state of usePayment: the search for an earlier payment, the
 * notice, the gateway's form, the waiting for a rent, a refusal or the success. The children
 * report back through callbacks such as awaitRent and onBooked, and the hook's next state picks
 * the next view. The order of the checks matters, because the first that matches wins.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHome } from '@/shared/header/NavHome';
import { Loader } from '@/shared/loading/Loader';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { useBackKey } from '@/shared/useBackKey';
import { useAppSelector } from '@/store/useAppSelector';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';

import { PaymentDisclaimer } from '../PaymentDisclaimer';
import { RefusedPayment } from '../RefusedPayment';
import { SuccessPaymentModalNew } from '../SuccessPaymentModalNew';
import { AwaitedRent } from './AwaitedRent';
import { EarlierPayment } from './EarlierPayment';
import { PaymentRefusal } from './PaymentRefusal';
import { usePayment } from './usePayment';

/** The first payment of an order. The service then makes a rent of it, and only that rent is a success. */
export function Payment({ navigation, route: { params } }: ScreenProps<'Payment'>) {
  const { getLocale } = useLocale();
  const { email } = useCustomer();
  const isNoticeUnwanted = useAppSelector(({ appState }) => appState.dontShowPaymentDisclaimerAnymore);
  // The stored choice counts only at mount; later the button of the notice sets it.
  const [isNoticeRead, setIsNoticeRead] = useState(isNoticeUnwanted);
  const { state, earlier, payAgain, awaitRent, onBooked, onRefused, leave, leaveUnpaid } = usePayment(
    navigation,
    params,
    isNoticeRead,
  );

  useBackKey(() => leave('order'));
  // Gives the header buttons the leave of the latest render, so the options needn't be set again
  // whenever it changes.
  const leaveByHeader = useEffectEvent(leave);
  useEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <NavBackBtn onPress={() => leaveByHeader('order')} />,
        headerRight: () => <NavHome onPress={() => leaveByHeader('home')} />,
      }),
    [navigation],
  );

  // Comes first, so that nothing hides a confirmed rent, not even an unread notice.
  if (state.step === 'booked')
    return (
      <SuccessPaymentModalNew
        visible
        modalHeader={getLocale('payment_made_successfully')}
        modalText={getLocale('thanks_for_choosing_VC')}
        car={state.rent.vehicle?.model}
        carPicture={state.rent.vehicle?.image}
        sum={state.price}
        modalButtonText={getLocale('all_clear_normal')}
        onPress={() => leave('order')}
      />
    );
  // Precedes the notice, as the customer may not want a second payment at all. The rent found here
  // belongs to the earlier order, so that order goes along to onBooked.
  if (earlier && state.step === 'earlier')
    return (
      <EarlierPayment
        payment={earlier}
        onBooked={(rent) => onBooked(rent, earlier.order)}
        onPayAnyway={payAgain}
        onLeave={() => leave('order')}
      />
    );
  if (!isNoticeRead) return <PaymentDisclaimer showCheckbox onButtonPress={() => setIsNoticeRead(true)} />;
  if (state.step === 'closed')
    return <PaymentRefusal reason={state.reason} orderId={params.orderId} navigation={navigation} />;
  if (state.step === 'refused')
    return <RefusedPayment onPayAgain={payAgain} onPutOff={() => leave('order')} />;
  // A state without a payment has neither a form to show nor earlier rents to compare with.
  if (!('payment' in state)) return <Loader position="block" />;

  // In the form step only the gateway's page is mounted, and once paid only AwaitedRent. In doubt
  // both are: the page can still report a result while AwaitedRent watches unseen. With a wayOut a
  // loader is added, and a look that finds no rent calls leaveUnpaid; without one the watching
  // just goes on.
  const { step, payment, wayOut } = state;
  return (
    <>
      {step !== 'paid' && (
        <GatewayPage
          order={payment.order}
          email={email ?? ''}
          looksForForm
          onPaid={() => awaitRent('paid')}
          onRefused={onRefused}
          onLost={() => awaitRent('doubt', wayOut)}
        />
      )}
      {wayOut && <Loader />}
      {step !== 'form' && (
        <AwaitedRent
          key={wayOut} // whoever leaves needs an answer of now
          params={params}
          rentsBefore={payment.rentsBefore}
          isPaid={step === 'paid'}
          onBooked={onBooked}
          onMissing={wayOut && leaveUnpaid}
        />
      )}
    </>
  );
}
