import type { BenefitType } from './promotions';
import { BENEFIT_TYPES } from './promotions';

type Benefit = { name: BenefitType; types?: { type: string; count: number }[] };

/** The kilometres that a year promotion gives to one plan; absent when it names none for it. */
export const findBenefitMileageForTariff = (
  priceType: string,
  benefits: Benefit[] | null | undefined,
): number | undefined =>
  benefits?.find(({ name }) => name === BENEFIT_TYPES.MILEAGE)?.types?.find(({ type }) => type === priceType)
    ?.count;
