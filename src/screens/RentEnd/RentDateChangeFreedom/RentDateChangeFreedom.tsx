/*
 * Lets the customer pick a new start day for a monthly rent and shows the end that follows from
 * it. The route brings the booked terms, the store the time zone, and the service the closed days.
 * All of it flows into one calendar, which hands the chosen day to the move request.
 */
import { getCalendarRestrictions } from '@/api/driving';
import { addDays, addMonthsWithin, toDay } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { MonthlyPrice } from '@/shared/calendar/MonthlyPrice';
import { StartCalendar } from '@/shared/calendar/StartCalendar';
import { getMonthAheadRule } from '@/shared/calendar/startRules';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useMoveStart } from '@/shared/calendar/useMoveStart';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** Moves the start of a booked monthly rent to another day. */
export function RentDateChangeFreedom({ route }: ScreenProps<'RentDateChangeFreedom'>) {
  const { price, dateStart, bonusDays = 0 } = route.params;
  // An empty or zero period counts as one month, which a default in the destructuring would not
  // do: that covers only undefined.
  const period = route.params.period || 1;
  const timezone = useAppSelector(selectUserTimezone);
  // Until the answer is there, the calendar gets undefined for the closed days.
  const { answer: restrictions } = useAnswer(getCalendarRestrictions, []);
  const { run: move, isRunning: isMoving } = useMoveStart();
  useLookAtClock();

  return (
    <StartCalendar
      rule={getMonthAheadRule(timezone)}
      closedDays={restrictions?.restrictedFreedomDates}
      getEnd={(start) => addDays(addMonthsWithin(start, period), bonusDays)}
      presentStart={toDay(dateStart)}
      isSending={isMoving}
      onContinue={move}
    >
      <MonthlyPrice price={price} />
    </StartCalendar>
  );
}
