import { appLanguageCode, days, hours, minutes, monthsMultiple } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

import { LOCALE_DEFAULT } from './LOCALE_DEFAULT';

/** After one, after two to four, after five or more. */
export type WordForms = readonly string[];

/** The form of a counted word: 21 день, 22 дня, 25 дней. */
export function declOfNum(count: number, [one, few, many]: WordForms): string {
  const size = Math.abs(count);
  // A language with one plural, such as English, counts "21 days".
  if (few === many) return size === 1 ? one : many;

  const [last, lastTwo] = [size % 10, size % 100];
  if (last === 1 && lastTwo !== 11) return one;
  if ([2, 3, 4].includes(last) && (lastTwo < 10 || lastTwo >= 20)) return few;
  return many;
}

const inAppLanguage = (forms: Record<string, WordForms>) =>
  forms[appLanguageCode.current ?? LOCALE_DEFAULT] ?? forms[LOCALE_DEFAULT];

export const getLocalizedDeclMonths = () => inAppLanguage(monthsMultiple);
export const getLocalizedDeclDays = () => inAppLanguage(days);
export const getLocalizedDeclHours = () => inAppLanguage(hours);
/** @public No text counts minutes yet. */
export const getLocalizedDeclMinutes = () => inAppLanguage(minutes);

/** The word "month" after a whole number of months of a subscription. */
export function modifyMonths(count: number | null | undefined, getLocale: GetLocale): string | undefined {
  if (!count || count < 1) return undefined;
  if (count === 1) return getLocale('a_month');
  return count < 5 ? getLocale('months') : getLocale('monthss');
}
