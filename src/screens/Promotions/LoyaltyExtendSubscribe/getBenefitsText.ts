import { stringTemplateParser } from '@/base/stringTemplateParser';
import type { GetLocale } from '@packages/localisation';

import { getBenefitPlaces } from '../getBenefitPlaces';
import type { Benefits } from '../getBenefitPlaces';

/** What the next subscription brings on top; nothing when there is no such offer. */
export function getBenefitsText(promotion: Benefits, getLocale: GetLocale): string | undefined {
  const places = getBenefitPlaces(promotion, getLocale);
  if (!places) return undefined;
  const { mileage, days } = places;
  const textOfOne = days ? 'priority_rent_welcome_4_days' : 'priority_rent_welcome_4_mileage';
  const text = mileage && days ? 'priority_rent_welcome_4' : textOfOne;
  return stringTemplateParser(getLocale(text), places);
}
