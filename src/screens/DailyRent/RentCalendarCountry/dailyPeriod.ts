import { addDays, cityClock, cityToday, daysBetween, readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { checkForHolidays } from '@/base/holidays';
import { getNumberOfDaysToPrepareCar } from '@/base/workingHours';

/** The last hour at which a new rent can begin. One that is moved may begin later: `startHours.ts`. */
export const LAST_HOUR = 19;
const FIRST_HOUR = 9;

/** The shortest rent by the day, and the longest. */
export const LEAST_DAYS = 3;
const MOST_DAYS = 30;
/** It starts within so many days. */
const DAYS_TO_START = 10;

/** The first and the last day, as far as they have been chosen. */
export type DailyPeriod = { start?: ClockTime; end?: ClockTime };

type DailyCalendar = {
  /** Days on which no rent starts, like "2026-03-10". */
  closedDays: readonly ClockTime[];
  /** Days of any month without a free car, like "07". */
  busyDays: readonly string[];
};

/** The first hour at which a car can be ready on that day. Later than `LAST_HOUR`: there is none. */
export function getFirstHour(day: ClockTime, timezone: number): number {
  const today = cityToday(timezone);
  if (day < addDays(today, getNumberOfDaysToPrepareCar(timezone))) return Infinity;
  return day === addDays(today, 1) ? readClock(cityClock(timezone)).getUTCHours() + 1 : FIRST_HOUR;
}

/** What the calendar of the daily rent offers at this moment. */
export function getDailyRule(timezone: number, { closedDays, busyDays }: DailyCalendar) {
  const tomorrow = addDays(cityToday(timezone), 1);
  const firstDay = getFirstHour(tomorrow, timezone) <= LAST_HOUR ? tomorrow : addDays(tomorrow, 1);
  const lastDay = addDays(firstDay, DAYS_TO_START + MOST_DAYS);

  /** Counted to midnight in Greenwich, with which a booked day begins, whatever the city. */
  const isSoon = (day: ClockTime) => daysBetween(cityClock(0), day) < DAYS_TO_START;
  const isBusy = (day: ClockTime) => busyDays.includes(day.slice(8));
  const hasBusyDay = (start: ClockTime, end: ClockTime) =>
    Array.from({ length: daysBetween(start, end) }, (_, before) => addDays(start, before + 1)).some(isBusy);
  const isPressable = (day: ClockTime) => firstDay <= day && day <= lastDay;
  const canStart = (day: ClockTime) =>
    firstDay <= day && isSoon(day) && !isBusy(day) && checkForHolidays(day, closedDays);

  return {
    isPressable,

    /** It is drawn as free, unless it is closed. */
    isFree(day: ClockTime, { start, end }: DailyPeriod): boolean {
      if (!isPressable(day) || isBusy(day)) return false;
      if (!start || end) return isSoon(day);
      return addDays(start, LEAST_DAYS) <= day && day <= addDays(start, MOST_DAYS) && !hasBusyDay(start, day);
    },

    /** What is left of a choice: hours run out, and closed and busy days may become known after it. */
    keepPossible({ start, end }: DailyPeriod): DailyPeriod {
      if (!start || !canStart(start)) return {};
      return end && hasBusyDay(start, end) ? {} : { start, end };
    },

    /** The choice after a press: first the start, then the end, then a new start. */
    choose(day: ClockTime, { start, end }: DailyPeriod): DailyPeriod | 'too short' {
      if (isBusy(day)) return { start, end };
      if (!start || end) return canStart(day) ? { start: day } : {};
      return day < addDays(start, LEAST_DAYS) ? 'too short' : { start, end: day };
    },
  };
}
