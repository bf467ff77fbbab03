/*
 * Turns a promotion's benefits into the pieces that a translated sentence is filled with, each
 * benefit printed on its own and then joined.
 */
import type { YearPromotion } from '@/api/promotions';
import { NBSP } from '@/base/NBSP';
import type { BenefitType } from '@/base/promotions';
import { getFormattedBenefit } from '@/shared/texts/getFormattedBenefit';
import type { GetLocale } from '@packages/localisation';

export type Benefits = Partial<Pick<YearPromotion, 'benefits' | 'both'>>;

/** What stands in the places "{{mileage}}{{or_and}}{{days}}" of a text; nothing when there is no benefit. */
export function getBenefitPlaces({ benefits = [], both }: Benefits, getLocale: GetLocale) {
  // The last benefit of a type wins: 21 days followed by 1 day prints "1 day". Non-breaking spaces
  // keep number and unit on one line.
  function print(type: BenefitType) {
    const benefit = benefits.findLast(({ name }) => name === type);
    return benefit ? getFormattedBenefit(benefit, undefined, getLocale).replaceAll(' ', NBSP) : '';
  }

  // An empty string marks a missing kind, and `&&` passes it on, so the joining word appears only
  // between two benefits.
  const mileage = print('MILEAGE');
  const days = print('DAYS');
  if (!mileage && !days) return undefined;
  const or_and = mileage && days && getLocale(both ? 'and' : 'promotion_about_rules_text_3');
  return { mileage, or_and, days };
}
