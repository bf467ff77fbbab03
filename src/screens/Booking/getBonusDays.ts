import type { YearPromotion } from '@/api/promotions';
import { BENEFIT_TYPES } from '@/base/promotions';
import { isTariffFreedom } from '@/base/tariffs';
import type { OrderState } from '@/store/order/orderSlice';

/** The days by which the year promotion makes the ordered rent longer, if it is one of days. */
export function getBonusDays({ typeOrder, selectedBenefit }: OrderState, promotion: YearPromotion | null) {
  const isOfDays = selectedBenefit?.name === BENEFIT_TYPES.DAYS || promotion?.both === true;
  if (!isTariffFreedom(typeOrder) || !isOfDays) return undefined;
  return promotion?.benefits.find(({ name }) => name === BENEFIT_TYPES.DAYS)?.count ?? 0;
}
