/*
 * Carries the contract page from loading the contract to payment. On opening it freezes the order
 * and the booking made from it, and then loads the address of the contract for that booking.
 * Agreeing leads to one of three ways: companies that are awaited go to their own page, a start
 * that has passed goes back to the calendar, and the rest place the order. The answer then opens
 * the payment, marks the car as taken or reports the problem.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { Answer } from '@/api/answers';
import { getLeaseContractUrl } from '@/api/documents';
import { isFinalRefusal } from '@/api/getRefusal';
import { acceptLeaseContract } from '@/api/orders';
import type { OrderCreateResult } from '@/api/orders';
import { isCompanyAwaited } from '@/base/accounts';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { clearOrderID } from '@/store/order/orderSlice';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { getBonusDays } from '../getBonusDays';
import { getBooking } from './getBooking';
import type { Booking } from './getBooking';
import { placeOrder } from './placeOrder';

export function useRentContract(navigation: ScreenProps<'RentContract'>['navigation']) {
  const { getLocale } = useLocale();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  // Ordered is what the contract speaks of, whatever happens to the store meanwhile.
  const [{ order, booking }] = useState(() => ({
    order: store.getState().order,
    booking: getBooking(store.getState()),
  }));
  // An extra is listed once for each piece, so three brushes at 100 add up to 300.
  const optionsCost = (order.options ?? []).reduce((sum, { cost }) => sum + cost, 0);
  const [isTaken, setIsTaken] = useState(false);

  // The booking keeps its identity through all renders, so the address is not requested again.
  // Without a booking there is no request and no address.
  const { answer: address, ...loading } = useAnswer(
    async () => booking && getLeaseContractUrl(booking.contract),
    [booking],
  );

  // The outcome of the thunk is read from its payload, which is the service's answer, good or not.
  const { run: place, isRunning: isAgreeing } = useAction(
    async (wanted: Booking) => (await dispatch(placeOrder(wanted))).payload as Answer<OrderCreateResult>,
    {
      // Success without an id counts as a taken car too, since there would be nothing to pay for.
      onDone: ({ success, order_id }) => (success && order_id ? pay(order_id) : setIsTaken(true)),
      // A final refusal, such as a 409, means that the car is gone. Other failures, such as a lost
      // connection, are told to the customer, who can agree again.
      onFailed: (_problem, refusal, tell) => (isFinalRefusal(refusal) ? setIsTaken(true) : tell()),
    },
  );

  // The order of the checks matters: an awaited company must not reach the order, and a passed
  // start must be caught before the request. The profile is read at this moment, unlike the frozen
  // booking.
  function agree() {
    APP_ANALYTIC_EVENTS.agreement_accepted();
    // Takes away the choice shown for a taken car while a retry is running.
    setIsTaken(false);
    // Companies sign and pay in a way of their own.
    if (isCompanyAwaited(store.getState().profile.origin))
      NavigationService.resetRoot('LegalEntityPaymentWait');
    else if (booking && tellPassedStart(Number(booking.request.start), 'monthly', getLocale)) openCalendar();
    else if (booking) void place(booking);
  }

  /** Above this page: the new choice leads back to the options, where all others are kept. */
  function openCalendar() {
    // Number turns a missing price or period into 0 for the calendar of pre-orders. The other
    // calendar reads the order from the store and needs no plan.
    const { preorderInfoNotified, price, period } = order;
    const bonusDays = getBonusDays(order, selectFreedomYearPromotion(store.getState()));
    const plan = { price: Number(price), period: Number(period), bonusDays };
    if (preorderInfoNotified) navigation.push('CalendarPreOrder', { ...plan, hasDealership: true });
    else navigation.push('RentCalendarFreedom', { hasDealership: true });
  }

  function pay(orderId: string | number) {
    if (!booking) return;
    // The acceptance is sent without waiting for it, so the payment opens at once.
    void acceptLeaseContract(orderId);
    // The price is the first payment, month and extras together, and stays undefined when the
    // monthly price is unknown.
    navigation.navigate('Payment', {
      orderId,
      vehicleID: booking.vehicleID,
      model: order.model?.model,
      typeOrder: booking.typeOrder,
      price: order.price === null ? undefined : order.price + optionsCost,
    });
  }

  // Forgets the order's id before leaving, so that a refused order is not picked up by a later
  // booking.
  function decline() {
    dispatch(clearOrderID());
    navigationResetToHome();
  }

  return { order, optionsCost, address, loading, isTaken, isAgreeing, agree, decline };
}
