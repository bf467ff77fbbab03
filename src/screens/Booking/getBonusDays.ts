import type { YearPromotion } from '@/api/promotions';
import { BENEFIT_TYPES } from '@/base/promotions';
import { isTariffFreedom } from '@/base/tariffs';
import type { OrderState } from '@/store/order/orderSlice';

/** The days by which the year promotion makes the ordered rent longer. */
export function getBonusDays({ typeOrder, selectedBenefit }: OrderState, promotion: YearPromotion | null) {
  if (!isTariffFreedom(typeOrder)) return 0;
  const benefits = promotion?.both ? promotion.benefits : [selectedBenefit];
  return benefits.find((benefit) => benefit?.name === BENEFIT_TYPES.DAYS)?.count ?? 0;
}
