/*
 * Picks the text by status first and counts days only for a rent in CREATED.
 */
import type { ActiveDriving } from '@/api/driving';
import { daysBetween } from '@/base/days';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { DRIVING_STATUSES } from '@/base/rents';
import { hasNextPart } from '@/shared/rents/hasNextPart';
import type { GetLocale } from '@packages/localisation';

/** What a rent that has not begun is waiting for. */
export function getWaitingRentText(
  { status_session: statuses, date_start: start }: Pick<ActiveDriving, 'status_session' | 'date_start'>,
  { getLocale, lang }: { getLocale: GetLocale; lang: string | null },
): string | undefined {
  // Comes first because an extended rent is STARTED, and the next line would leave it without a
  // text.
  if (hasNextPart(statuses)) return getLocale('extend_subscribe');
  if (!statuses.includes(DRIVING_STATUSES.CREATED)) return undefined;

  const days = Math.trunc(daysBetween(new Date(), new Date(start)));
  // Written as a negation so that NaN, for which any comparison is false, ends here too and is not
  // printed as a number of days.
  if (!(days >= 1)) return getLocale('car_waits_for_starting_rent');
  // Russian alone needs a verb that agrees with the number: 'остался' for 1, 'осталось' for 2.
  const left = lang === 'ru' ? `${declOfNum(days, ['остался', 'осталось', 'осталось'])} ` : '';
  return `${getLocale('rent_will_begin_in')} ${left}${days}${NBSP}${declOfNum(days, getLocalizedDeclDays())}`;
}
