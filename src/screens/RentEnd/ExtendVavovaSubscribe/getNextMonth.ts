import { addDays, addMonthsWithin, formatDateWithMonthNames } from '@/base/days';
import type { ClockTime } from '@/base/days';

/** The month by which a subscription gets longer: "09 April - 08 May 2024". */
export function getNextMonth(end: ClockTime, lang: string | null): string {
  const print = (day: ClockTime, withYear: boolean) =>
    formatDateWithMonthNames(day, lang, withYear).replace(/^\d\b/, '0$&');
  return `${print(end, false)} - ${print(addDays(addMonthsWithin(end, 1), -1), true)}`;
}
