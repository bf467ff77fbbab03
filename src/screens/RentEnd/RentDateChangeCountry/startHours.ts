import { addDays, cityClock, daysBetween, readClock, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';

/** The last hour to which the start of a booked rent can be moved. A new one begins earlier: `dailyPeriod.ts`. */
export const LAST_HOUR = 21;

/** From this hour on, no rent starts on the same day. */
const END_OF_TODAY = 17;

/** Whether a rent by the day can be moved to this one: within a week, and today only until the afternoon. */
export function canMoveTo(day: ClockTime, timezone: number): boolean {
  const now = cityClock(timezone);
  if (day === toDay(now)) return readClock(now).getUTCHours() < END_OF_TODAY;
  // A day of a booking begins at midnight in Greenwich.
  const beginning = cityClock(timezone, readClock(day));
  return day > toDay(now) && daysBetween(now, beginning) < 7;
}

/** The first hour at which the car can be ready on that day. */
export function getFirstHour(day: ClockTime, timezone: number): number {
  const now = cityClock(timezone);
  const [hour, minute] = [readClock(now).getUTCHours(), readClock(now).getUTCMinutes()];

  if (day === toDay(now)) {
    if (hour < 9) return 13;
    return minute < 30 ? hour + 4 : hour + 5;
  }
  if (day === addDays(toDay(now), 1)) {
    if (hour >= 21) return 13;
    if (hour >= 18) return minute === 0 ? hour - 8 : hour - 7;
  }
  return 9;
}
