import { cityClock, daysBetween, formatDateWithMonthNames, formatHour } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { declOfNum, getLocalizedDeclDays, getLocalizedDeclHours } from '@/base/plurals';
import { isTariffMonthly } from '@/base/tariffs';

/** What is left until a date of the rent on the dealership's clock; negative once it has passed. */
export function getDuration(end: ClockTime, timezone: number) {
  const diffDays = daysBetween(cityClock(timezone), end);
  return { diffDays, diffHours: diffDays * 24 };
}

export const isSubscriptionEnd = (end: ClockTime | undefined, timezone: number) =>
  Boolean(end) && getDuration(end!, timezone).diffDays <= 0;

/** "20 дней", and hours on the last day. */
export function getDurationText(end: ClockTime | undefined, timezone: number): string {
  if (!end) return '';
  const { diffDays, diffHours } = getDuration(end, timezone);
  const [count, forms] =
    diffDays >= 1
      ? [Math.floor(diffDays), getLocalizedDeclDays()]
      : [Math.floor(diffHours), getLocalizedDeclHours()];
  return `${count} ${declOfNum(count, forms)}`;
}

/** Monthly rents end on a day, all others at an hour. */
export function renderEndDate(end: ClockTime, typeOrder: string, lang: string | null): string {
  const day = formatDateWithMonthNames(end, lang);
  return isTariffMonthly(typeOrder) ? day : `${day} ${formatHour(end)}`;
}
