import { getFineRecalculationTitle } from '@/shared/rents/getFineRecalculationTitle';
import { pickText } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

import type { FineListItem } from './mergeFinesAndRecalculations';

/** The service's own title goes first. */
export const printTitle = (item: FineListItem, { getLocale, lang }: { getLocale: GetLocale; lang: string }) =>
  pickText({ ru: item.titleRu, en: item.titleEn }, lang) || getLocale(getFineRecalculationTitle(item));
