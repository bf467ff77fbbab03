import type { CalendarRestrictions } from '@/api/driving';
import { addDays, addMonths, cityClock, daysBetween, monthsBetween, readClock, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';

import type { DayLook } from './DayCell';

/**
 * Which days a calendar offers for a start, and which it takes. The first are counted in days, the others to the hour:
 * at either end of the time they may differ by a day.
 */
export type StartRule = {
  /** It is drawn as free, unless it is closed. */
  isFree: (day: ClockTime) => boolean;
  canStart: (day: ClockTime) => boolean;
  /** Pressing a closed day says why it can't be chosen, even where no start is possible. */
  isPressable: (day: ClockTime, place?: DayLook['place']) => boolean;
};

type Window = {
  freeFrom: ClockTime;
  /** A rent starts later than this … */
  after: ClockTime;
  /** … and no later than this. */
  till: ClockTime;
  pressableTill: ClockTime;
};

function getStartRule(today: ClockTime, timezone: number, window: Window): StartRule {
  /** A day of a booking begins at midnight in Greenwich. This is what the city's clocks show then. */
  const getBeginning = (day: ClockTime) => cityClock(timezone, readClock(day));
  return {
    isFree: (day) => window.freeFrom <= day && daysBetween(day, window.till) > 0,
    canStart: (day) =>
      daysBetween(window.after, getBeginning(day)) > 0 && daysBetween(getBeginning(day), window.till) >= 0,
    isPressable: (day) => today <= day && day <= window.pressableTill,
  };
}

/** Within a month from now: rents of companies, and booked rents that are moved. */
export function getMonthAheadRule(timezone: number): StartRule {
  const now = cityClock(timezone);
  const today = toDay(now);
  return getStartRule(today, timezone, {
    freeFrom: addDays(today, 2),
    after: addDays(today, 1),
    till: addMonths(now, 1),
    pressableTill: addDays(addMonths(today, 2), 2),
  });
}

/** As long as it takes to bring a car that is not in stock. Nothing is free until the borders are known. */
export function getPreOrderRule(
  timezone: number,
  borders: CalendarRestrictions['freedomBorders'],
): StartRule {
  if (!borders) return NOTHING_FREE;
  const { min = 0, minPreorder = 0, maxPreorder = 0 } = borders;
  const now = cityClock(timezone);
  const today = toDay(now);
  const last = addDays(today, maxPreorder);
  return getStartRule(today, timezone, {
    freeFrom: addDays(today, min + minPreorder),
    after: addDays(today, minPreorder + 1),
    till: addDays(now, maxPreorder),
    pressableTill: addMonths(last, Math.floor(monthsBetween(today, last))),
  });
}

const NOTHING_FREE: StartRule = { isFree: () => false, canStart: () => false, isPressable: () => false };
