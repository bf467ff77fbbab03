/*
 * Checks the three places of the sentence, in the order mileage, joining word, days, for
 * promotions with two benefits, one or none.
 */
import type { PromotionBenefit } from '@/api/promotions';
import type { GetLocale } from '@packages/localisation';

import { getBenefitPlaces } from './getBenefitPlaces';

const days: PromotionBenefit = { name: 'DAYS', count: 21 };
const mileage: PromotionBenefit = { name: 'MILEAGE', count: 5000 };
/**
 * Gives back the key itself, so "km_short" and "and" in the expected texts are keys, not
 * translations.
 */
const getLocale = ((key: string) => key) as GetLocale;

test.each([
  [
    'one of two',
    { benefits: [mileage, days] },
    ['5 000 km_short', 'promotion_about_rules_text_3', '21 days'],
  ],
  ['both', { benefits: [days, mileage], both: true }, ['5 000 km_short', 'and', '21 days']],
  ['a single one', { benefits: [days], both: true }, ['', '', '21 days']],
  ['the last of a kind', { benefits: [days, { ...days, count: 1 }] }, ['', '', '1 day']],
  ['none', {}, undefined],
])('the benefits of a promotion within a sentence: %s', (_case, promotion, expected) => {
  // Undefined passes through for a promotion without benefits. Non-breaking spaces become plain
  // ones, so the table stays readable.
  const places = getBenefitPlaces(promotion, getLocale);
  const texts = places && [places.mileage, places.or_and, places.days];
  expect(texts?.map((text) => text?.replaceAll('\u00a0', ' '))).toEqual(expected);
});
