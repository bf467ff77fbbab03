import { printKilometres } from '@/shared/texts/printKilometres';
import type { GetLocale } from '@packages/localisation';

/** "9 000 км". A tariff's 0 is no limit. */
export const printMileageLimit = (count: number, getLocale: GetLocale) =>
  count === 0 ? getLocale('no') : printKilometres(count, getLocale);
