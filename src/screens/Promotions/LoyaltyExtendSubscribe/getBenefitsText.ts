import { stringTemplateParser } from '@/base/stringTemplateParser';
import type { GetLocale } from '@packages/localisation';

import { getBenefitPlaces } from '../getBenefitPlaces';
import type { Benefits } from '../getBenefitPlaces';

/** What the next subscription brings on top; nothing when there is no such offer. */
export function getBenefitsText(promotion: Benefits, getLocale: GetLocale): string | undefined {
  const places = getBenefitPlaces(promotion, getLocale);
  if (!places) return undefined;
  const text = !places.days
    ? 'priority_rent_welcome_4_mileage'
    : !places.mileage
      ? 'priority_rent_welcome_4_days'
      : 'priority_rent_welcome_4';
  return stringTemplateParser(getLocale(text), places);
}
