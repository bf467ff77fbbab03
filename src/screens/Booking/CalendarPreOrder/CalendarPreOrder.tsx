/*
 * Offers the days on which a preordered rent may begin and passes the chosen one on. The
 * restrictions from the server shape the calendar; its button then either moves the start of an
 * existing rent or writes the dates to the order and opens the next step. Which of the two happens
 * depends on `preorder` in the route's parameters.
 */
import { getCalendarRestrictions } from '@/api/driving';
import { addDays, addMonths } from '@/base/days';
import type { ClockTime } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { MonthlyPrice } from '@/shared/calendar/MonthlyPrice';
import { StartCalendar } from '@/shared/calendar/StartCalendar';
import { getPreOrderRule } from '@/shared/calendar/startRules';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useMoveStart } from '@/shared/calendar/useMoveStart';
import { Loading } from '@/shared/Loading';
import { useAnswer } from '@/shared/useAnswer';
import { setOrderSelectedFrom, setOrderSelectedTill } from '@/store/order/orderSlice';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** The first day of a rent whose car is not in stock yet. Opened for a booked one, it moves that rent's start. */
export function CalendarPreOrder({ navigation, route }: ScreenProps<'CalendarPreOrder'>) {
  const { preorder, price, bonusDays = 0 } = route.params;
  // `||` and not `??`: a period of 0 also becomes one month, so the end always lies after the
  // start.
  const period = route.params.period || 1;
  const dispatch = useAppDispatch();
  const timezone = useAppSelector(selectUserTimezone);
  // `loading` takes what is left of the result, including `problem`, and is handed to `Loading` as
  // it is.
  const { answer: restrictions, ...loading } = useAnswer(getCalendarRestrictions, []);
  const { run: move, isRunning: isMoving } = useMoveStart();
  useLookAtClock();

  function order(start: ClockTime) {
    // The end is exclusive. A start on 10 March with a period of 3 gives 10 June here, while the
    // calendar shows 9 June if there are no bonus days.
    const end = addMonths(start, period);
    // The dates go to the store before either route opens: `RentFreedomOptions` gets no
    // parameters, so nothing else carries them there.
    dispatch(setOrderSelectedFrom(start));
    dispatch(setOrderSelectedTill(end));
    if (route.params.hasDealership) return navigation.navigate('RentFreedomOptions');
    // The old parameters are spread first so that the fresh dates, the tariff and the defaulted
    // period replace them.
    navigation.navigate('DealerMapPreOrder', {
      ...route.params,
      selectedFrom: start,
      selectedTill: end,
      typeOrder: TARIFFS_IDS.FREEDOM,
      period,
    });
  }

  // Only a problem replaces the calendar. While the answer is on its way the calendar is already
  // drawn, with borders and closed days undefined.
  if (loading.problem) return <Loading {...loading} />;
  return (
    <StartCalendar
      rule={getPreOrderRule(timezone, restrictions?.freedomBorders)}
      closedDays={restrictions?.restrictedFreedomDates}
      // The last day of the rent, while the order names the one after it.
      getEnd={(start) => addDays(addMonths(start, period), bonusDays - 1)}
      isSending={isMoving}
      onContinue={preorder ? move : order}
    >
      <MonthlyPrice price={price} />
    </StartCalendar>
  );
}
