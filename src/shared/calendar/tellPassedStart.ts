import type { GetLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

const DAY = 86_400;

/**
 * For each press that leads on to an order, as the start may have been chosen days before. If it has passed, tells the
 * customer and gives true: the caller opens the calendar. `start` is in Unix seconds. A daily rent begins at its hour, a
 * monthly one at any time of its first day.
 */
export function tellPassedStart(start: number, tariff: 'daily' | 'monthly', getLocale: GetLocale): boolean {
  const latest = tariff === 'daily' ? start : start + DAY;
  const hasPassed = latest * 1000 <= Date.now();
  if (hasPassed) toast.showLong(getLocale('start_has_passed'));
  return hasPassed;
}
