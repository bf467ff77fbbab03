/*
 * Holds the state and the decisions of the start day screen. The restrictions are loaded once,
 * getStartDays turns them into a range for today in the customer's time zone, and the rule answers
 * the calendar's questions from that range. Choosing a day writes the start and end to the order,
 * then either books the next car at once or moves on to the options or the map.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getCalendarRestrictions } from '@/api/driving';
import { addDays, addMonths, addMonthsWithin, cityToday } from '@/base/days';
import type { ClockTime } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import type { StartRule } from '@/shared/calendar/startRules';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { orderInitialState, setOrderSelectedFrom, setOrderSelectedTill } from '@/store/order/orderSlice';
import { selectIsPriorityRent } from '@/store/order/selectIsPriorityRent';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { getBonusDays } from '../getBonusDays';
import { useBookPriorityRent } from '../useBookPriorityRent';
import { getStartDays } from './getStartDays';

export function useRentCalendarFreedom({ navigation, route }: ScreenProps<'RentCalendarFreedom'>) {
  const dispatch = useAppDispatch();
  const timezone = useAppSelector(selectUserTimezone);
  const yearPromotion = useAppSelector(selectFreedomYearPromotion);
  // The store's order is passed on only while it has a plan. The initial state stands in for a
  // missing one, so the fields below can be read without null checks.
  const order =
    useKept(useAppSelector((state) => (state.order.plan ? state.order : null))) ?? orderInitialState;
  const { typeOrder, period } = order;

  const { answer: restrictions, ...loading } = useAnswer(getCalendarRestrictions, []);
  useLookAtClock();

  // useState keeps the value of the first render, so a later change in the store does not switch
  // the kind of booking under an open screen.
  const [isPriority] = useState(useAppSelector(selectIsPriorityRent));
  const { book, isBooking } = useBookPriorityRent();

  // An effect event reads the current tariff and period without being a dependency, so the choice
  // is reported on mount and not again when the order changes.
  const report = useEffectEvent(() => {
    const months = period ?? undefined;
    if (typeOrder === TARIFFS_IDS.FREEDOM) APP_ANALYTIC_EVENTS.freedom_chosen(months);
    if (typeOrder === TARIFFS_IDS.VAVOVA) APP_ANALYTIC_EVENTS.vavova_chosen(months);
    if (typeOrder === TARIFFS_IDS.VOZODERED) APP_ANALYTIC_EVENTS.vozodered_chosen(months);
  });
  useEffect(() => report(), []);

  // Undefined until the restrictions have come, and then canStart refuses all days.
  const startDays =
    restrictions &&
    getStartDays(cityToday(timezone), order, restrictions, {
      isPriority,
      hasYearPromotion: Boolean(yearPromotion),
    });
  const canStart = (day: ClockTime) =>
    startDays !== undefined && startDays.first <= day && day <= startDays.last;
  const rule: StartRule = {
    isFree: canStart,
    canStart,
    // Days in the first and last place cannot be pressed even if a rent could start on them.
    isPressable: (day, place) => canStart(day) && place !== 'first' && place !== 'last',
  };

  const bonusDays = getBonusDays(order, yearPromotion);

  // The dates are stored before leaving, because the next steps read them from the order. The
  // stored end counts the period alone, without bonus days. Only a next car without noSession is
  // booked right here; otherwise a known dealership skips the map.
  function goOn(start: ClockTime) {
    APP_ANALYTIC_EVENTS.period_chosen();
    dispatch(setOrderSelectedFrom(start));
    dispatch(setOrderSelectedTill(addMonths(start, period ?? 0)));
    if (isPriority && !order.noSession) book(start);
    else navigation.navigate(route.params?.hasDealership ? 'RentFreedomOptions' : 'RentMapSelect');
  }

  return {
    order,
    loading,
    closedDays: getClosedDays(),
    rule,
    // Bonus days are added before the months: 10 March with 30 bonus days becomes 9 April, and six
    // months later it is 9 October.
    getEnd: (start: ClockTime) => addMonthsWithin(addDays(start, bonusDays ?? 0), period ?? 0),
    bonusDays,
    isBooking,
    goOn,
  };

  /** Vavova has none. */
  function getClosedDays() {
    // Undefined as well while the restrictions are still loading.
    if (typeOrder === TARIFFS_IDS.FREEDOM) return restrictions?.restrictedFreedomDates;
    return typeOrder === TARIFFS_IDS.VOZODERED ? restrictions?.restrictedVozoderedDates : undefined;
  }
}
