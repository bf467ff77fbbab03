/*
 * Words a promotion's benefit as a count with its unit, in days or in kilometres. The blanks are
 * ordinary ones; `PriorityRentText` makes them non-breaking.
 */
import type { PromotionBenefit } from '@/api/promotions';
import { numberWithSpace } from '@/base/numbers';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { BENEFIT_TYPES } from '@/base/promotions';
import type { GetLocale } from '@packages/localisation';

/** 21 день */
export const getFormattedDaysBenefit = ({ count }: Pick<PromotionBenefit, 'count'>) =>
  `${count} ${declOfNum(count, getLocalizedDeclDays())}`;

/** @public 5 000 км. A plan may give other kilometres than the benefit itself. */
export const getFormattedMileageBenefit = (
  { count }: PromotionBenefit,
  mileage: number | undefined,
  getLocale: GetLocale,
) => `${numberWithSpace(mileage || count)} ${getLocale('km_short')}`;

/**
 * Any name other than `DAYS` is worded as kilometres. `mileage` has no effect on days, and 0
 * counts as not given: a count of 5000 shows 5 000 with 0, but 3 000 with 3000.
 */
export const getFormattedBenefit = (
  benefit: PromotionBenefit,
  mileage: number | undefined,
  getLocale: GetLocale,
) =>
  benefit.name === BENEFIT_TYPES.DAYS
    ? getFormattedDaysBenefit(benefit)
    : getFormattedMileageBenefit(benefit, mileage, getLocale);
