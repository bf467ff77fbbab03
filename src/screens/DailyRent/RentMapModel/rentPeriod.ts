import { atHour, cityClock, formatHour, readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';

import { printDay } from '../printDay';

/** The full hour of a time; of the present one in the customer's city when none is given. */
export const toFullHour = (time: ClockTime | undefined, timezone: number): ClockTime => {
  const clock = time || cityClock(timezone);
  return atHour(clock, readClock(clock).getUTCHours());
};

/** 31 December — 02 January, 18:00. Both ends share the hour. */
export function formatRentPeriod(from: ClockTime, till: ClockTime, lang: string): string {
  return `${printDay(from, lang)} — ${printDay(till, lang)}, ${formatHour(till)}`;
}
