import { cityClock, readClock } from './days';
import type { ClockTime } from './days';

/** @public `toHour` itself is no working hour any more. */
export function getIsWorkingHourNow(time: ClockTime | Date, fromHour: number, toHour: number): boolean {
  const hour = readClock(time).getUTCHours();
  return fromHour <= hour && hour < toHour;
}

/** Days that a dealership needs to prepare a car, by the hour in its city. Ask when it matters: it changes. */
export const getNumberOfDaysToPrepareCar = (timezone: number): 1 | 2 =>
  getIsWorkingHourNow(cityClock(timezone), 9, 20) ? 1 : 2;
