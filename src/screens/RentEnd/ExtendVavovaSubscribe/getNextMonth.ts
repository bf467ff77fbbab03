import { addDays, addMonthsWithin, formatDateWithMonthNames, monthsBetween, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';

/** The month by which a subscription gets longer: "09 April - 08 May 2024". */
export function getNextMonth(start: ClockTime, end: ClockTime, lang: string | null): string {
  const print = (day: ClockTime, withYear: boolean) =>
    formatDateWithMonthNames(day, lang, withYear).replace(/^\d\b/, '0$&');
  return `${print(end, false)} - ${print(addDays(getNextEnd(start, end), -1), true)}`;
}

/** Months count from the start: after 31 January and 28 February comes 31 March. */
function getNextEnd(start: ClockTime, end: ClockTime): ClockTime {
  const months = Math.round(monthsBetween(start, end));
  const isWhole = toDay(addMonthsWithin(start, months)) === toDay(end);
  return isWhole ? addMonthsWithin(start, months + 1) : addMonthsWithin(end, 1);
}
