import type { ClockTime } from '@/base/days';

import type { DayLook } from './DayCell';

/** Where a day stands in a chosen period, whose end may not be known yet. */
export function getPlace(day: ClockTime, start?: ClockTime, end?: ClockTime): DayLook['place'] {
  if (day === start) return 'first';
  if (!start || !end || day < start || day > end) return undefined;
  return day === end ? 'last' : 'inside';
}
