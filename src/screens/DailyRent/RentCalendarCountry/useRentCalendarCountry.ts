/*
 * Keeps the choice behind the daily calendar: first two days, then an hour, after which the map of
 * cars opens with both. The raw choice sits in state, while `period`, `hour` and the bonus are
 * derived again on every render, so a choice that has become impossible drops out without an
 * effect. `choose` takes a pressed day; `goOn` first asks for the hour and, when called again,
 * leaves.
 */
import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { getRentCalendar } from '@/api/dealerships';
import { getCalendarRestrictions } from '@/api/driving';
import { atHour, daysBetween } from '@/base/days';
import type { ClockTime } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useAnswer } from '@/shared/useAnswer';
import { clearCountryMapState } from '@/store/mapCountry/mapCountrySlice';
import { setOrderOptions } from '@/store/order/orderSlice';
import { selectUserCity, selectUserTimezone } from '@/store/profile/profileSlice';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { getDailyRule, getFirstHour } from './dailyPeriod';
import type { DailyPeriod } from './dailyPeriod';

export function useRentCalendarCountry(navigation: ScreenProps<'RentCalendarCountry'>['navigation']) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const timezone = useAppSelector(selectUserTimezone);
  const city = useAppSelector(selectUserCity) ?? undefined;
  const dailyBonus = useAppSelector(selectPromoBonusMileage)?.COUNTRY;

  const { answer: restrictions } = useAnswer(() => getCalendarRestrictions(city), [city]);
  // Until this answers, no day counts as busy, so a period can be chosen that `period` below drops
  // later.
  const { answer: busyDays = [], ...loading } = useAnswer(() => getRentCalendar(city), [city]);
  const closedDays = restrictions?.restrictedCountryDates ?? [];
  const rule = getDailyRule(timezone, { closedDays, busyDays });

  const [chosen, setChosen] = useState<DailyPeriod>({});
  const [isTooShort, setIsTooShort] = useState(false);
  const [wantsHour, setWantsHour] = useState(false);
  const [chosenHour, setChosenHour] = useState(0);

  const period = rule.keepPossible(chosen);
  const { start, end } = period;
  // `wantsHour` may outlive the period. Without the check of `end`, the hour would be asked for
  // days that are gone.
  const isHourAsked = wantsHour && end !== undefined;
  const firstHour = start ? getFirstHour(start, timezone) : 0;
  // The chosen hour gives way to the clock: with 12 chosen for tomorrow, at 14:20 the first hour
  // is 15 and so is `hour`. The initial 0 yields the first hour.
  const hour = Math.max(chosenHour, firstHour);
  const bonusMileage = start && end && dailyBonus ? daysBetween(start, end) * dailyBonus : undefined;

  const lookAtClock = useLookAtClock();
  // Whoever comes back for other days keeps the car, the dealership and the extras.
  useEffect(() => {
    dispatch(clearCountryMapState());
    dispatch(setOrderOptions(null));
  }, [dispatch]);

  // The way back from the hour leads to the days: they can be changed then.
  usePreventRemove(useIsFocused() && isHourAsked, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') setWantsHour(false);
    else navigation.dispatch(action);
  });

  function choose(day: ClockTime) {
    const next = rule.choose(day, period);
    if (next === 'too short') return setIsTooShort(true);
    // With "12" busy, a start on the 10th and a press on the 14th still get stored, but the next
    // render makes the period empty. The toast tells why both days vanish.
    if (next.end && !rule.keepPossible(next).end) toast.show(getLocale('busy_day_in_period'));
    setChosen(next);
    setWantsHour(false);
  }

  function goOn() {
    if (!start || !end) return;
    if (!isHourAsked) {
      APP_ANALYTIC_EVENTS.period_chosen();
      return setWantsHour(true);
    }
    // `firstHour` dates from the last render, so the clock is read again: 15 was right at 14:59,
    // but at 15:00 the first hour is 16.
    if (hour < getFirstHour(start, timezone)) return lookAtClock(); // it has passed while the page was open
    APP_ANALYTIC_EVENTS.time_chosen();
    navigation.navigate('RentMapModel', {
      selectedFrom: atHour(start, hour),
      selectedTill: atHour(end, hour),
      typeOrder: TARIFFS_IDS.COUNTRY,
      bonusMileage,
    });
  }

  return {
    rule,
    closedDays,
    busyDays,
    loading,
    period,
    bonusMileage,
    choose,
    isTooShort,
    closeTooShort: () => setIsTooShort(false),
    isHourAsked,
    firstHour,
    hour,
    setHour: setChosenHour,
    goOn,
  };
}
