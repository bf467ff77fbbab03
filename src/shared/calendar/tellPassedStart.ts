import type { GetLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

const DAY = 86_400;

/**
 * For each press that leads on to an order: days may lie between it and the choice of a start, in Unix seconds. Gives
 * whether that has passed, and then says so: the caller opens the calendar. A daily rent begins at its hour, a monthly
 * one at any time of its first day.
 */
export function tellPassedStart(start: number, tariff: 'daily' | 'monthly', getLocale: GetLocale): boolean {
  const latest = tariff === 'daily' ? start : start + DAY;
  const hasPassed = latest * 1000 <= Date.now();
  if (hasPassed) toast.showLong(getLocale('start_has_passed'));
  return hasPassed;
}
