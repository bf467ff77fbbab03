import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import type { GetLocale } from '@packages/localisation';

/** "9 000 км", which never breaks. */
export const printKilometres = (count: number, getLocale: GetLocale) =>
  `${numberWithSpace(count)}${getLocale('km')}`.replaceAll(' ', NBSP);
