import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import { isFinalRefusal } from '@/api/getRefusal';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';
import { dropOrderAndGoHome } from '@/navigation/dropOrderAndGoHome';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { isRecentPayment } from '@/store/profile/isRecentPayment';
import { forgetOrder } from '@/store/profile/openOrders';
import { setAwaitedPayment } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { foreground } from '@platform/foreground';
import { toast } from '@platform/toast';

import type { PaidRent } from './askForPaidRent';
import { keepPaidRent } from './keepPaidRent';
import { getPaymentRefusal, openPayment } from './openPayment';
import type { OpenedPayment, PaymentRefusalReason } from './openPayment';

/** How long a slow service may keep somebody who wants to leave, in milliseconds. */
const PATIENCE = 5000;

/** Where somebody goes who leaves the form. First the service is asked once more whether they have paid. */
type WayOut = 'order' | 'home';

type PaymentState =
  /** No form opens before the payment of another order is found, or the customer insists. */
  | { step: 'earlier' | 'opening' | 'refused' }
  /** The service takes no payment for the order. */
  | { step: 'closed'; reason: PaymentRefusalReason }
  /** "doubt": the form still shows, but the customer may have paid already. */
  | { step: 'form' | 'doubt' | 'paid'; payment: OpenedPayment; wayOut?: WayOut }
  | { step: 'booked'; rent: PaidRent; price?: number };

/** How the payment stands, and what changes that. */
export function usePayment(
  navigation: ScreenProps<'Payment'>['navigation'],
  params: RouteParams['Payment'],
  isNoticeRead: boolean,
) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const { getState } = useStore<RootState>();
  /** A payment whose page was left. It may have been made. */
  const [left] = useState(() => {
    const { awaitedPayment } = getState().profile;
    return awaitedPayment && isRecentPayment(awaitedPayment) ? awaitedPayment : null;
  });
  const earlier = left?.order.orderId === params.orderId ? null : left;
  /** As long as another order may have been paid too, nobody can tell what the rent has cost. */
  const order: typeof params = { ...params, price: earlier ? undefined : (left?.order ?? params).price };
  const [state, setState] = useState<PaymentState>({ step: earlier ? 'earlier' : 'opening' });
  const { step } = state;
  const isFormOpen = isNoticeRead && (step === 'form' || step === 'doubt');
  const wayOut = 'wayOut' in state ? state.wayOut : undefined;

  const { run: open } = useAction(() => openPayment(params, left), {
    // Whoever opens the same form again may have a car by now.
    onDone: (payment) => setState({ step: left && !earlier ? 'doubt' : 'form', payment }),
    onFailed(_problem, answer, tell) {
      const reason = getPaymentRefusal(answer);
      // Debts can be paid, and an e-mail named. Any other final refusal is the order's end.
      if (reason ? reason === 'expired' : isFinalRefusal(answer)) dispatch(forgetOrder(params.orderId));
      if (reason) return setState({ step: 'closed', reason });
      tell();
      navigation.goBack();
    },
  });
  // While the customer reads the notice.
  const openOnce = useEffectEvent(() => {
    if (step === 'opening') void open();
  });
  useEffect(() => openOnce(), []);

  function payAgain() {
    setState({ step: 'opening' });
    void open();
  }

  function onBooked(rent: PaidRent, booked = order) {
    // The gateway has taken the money, and the car is the one that was offered for it. Another order that was left stays
    // open then: whoever comes back to it must not pay twice.
    const isCertain = step === 'paid' && rent.vehicle?.last_id === params.vehicleID;
    if (isCertain) dispatch(setAwaitedPayment(null));
    dispatch(keepPaidRent(booked, rent));
    setState({ step: 'booked', rent, price: isCertain ? params.price : booked.price });
  }

  function onRefused() {
    dispatch(setAwaitedPayment(earlier));
    setState({ step: 'refused' });
  }

  /** The customer has paid, or may have: the application may be closed before anybody knows more. */
  function awaitRent(next: 'doubt' | 'paid', to?: WayOut) {
    if (!('payment' in state)) return;
    const { payment } = state;
    dispatch(setAwaitedPayment({ ...payment, order, time: Date.now() }));
    setState({ step: next, payment, wayOut: to });
  }

  // Whoever is away may be confirming the payment in the bank's application.
  const onAway = useEffectEvent(() => awaitRent('doubt', wayOut));
  useEffect(() => (isFormOpen ? foreground.onChange(() => onAway()) : undefined), [isFormOpen]);

  function goOut(to?: WayOut) {
    if (to === 'home') dispatch(dropOrderAndGoHome());
    else navigation.pop(2); // the contract on the page below has been accepted
  }

  function leaveUnpaid() {
    toast.showLong(getLocale('payment_left'));
    goOut(wayOut);
  }
  const stopWaiting = useEffectEvent(leaveUnpaid);
  useEffect(() => {
    if (!wayOut) return;
    const timer = setTimeout(stopWaiting, PATIENCE);
    return () => clearTimeout(timer);
  }, [wayOut]);

  function leave(to: WayOut) {
    if (state.step === 'booked')
      NavigationService.resetRoot(state.rent.isProlongation ? 'RentGoing' : 'RentStart');
    else if (isFormOpen) awaitRent('doubt', to);
    else goOut(step === 'paid' ? 'home' : to); // back at the order, the customer would pay once more
  }

  return { state, earlier, payAgain, awaitRent, onBooked, onRefused, leave, leaveUnpaid };
}
