import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import type { GetLocale } from '@packages/localisation';

/** "9 000 км", which never breaks. A tariff's 0 is no limit. */
export const printKilometres = (count: number, getLocale: GetLocale) =>
  count === 0 ? getLocale('no') : `${numberWithSpace(count)}${getLocale('km')}`.replaceAll(' ', NBSP);
