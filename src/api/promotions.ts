import type { ClockTime } from '@/base/days';
import type { BenefitType, YearPromotionType } from '@/base/promotions';

import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';

/** Further fields belong to the promotion's card. */
export type UserPromotion = {
  /** A `PROMOTIONS` value. */
  promo: string;
  /** Where the customer stands in it. */
  ident: string;
  [field: string]: unknown;
};

export const getPromo = () => fetchApiList<UserPromotion>({ method: 'promo/getPromoUser' });

export type PromotionBenefit = {
  name: BenefitType;
  /** Days or kilometres. */
  count: number;
  /** Kilometres by price type of a plan. */
  types?: { type: string; count: number }[];
};

export type YearPromotion = {
  type: YearPromotionType;
  benefits: PromotionBenefit[];
  /** Everything is granted together; otherwise the customer chooses one benefit. */
  both?: boolean;
  currentSessionEnd?: ClockTime;
};

/** `null`: the customer has no such promotion. */
export const getClientPromotion = (type_order: string) =>
  fetchApi<YearPromotion>({ method: 'client/promotion', type_order }).then(withNumbers('count'));

/** The bonus kilometres of a tariff, whose id stands in capitals here. */
export async function getBonusMileage(token: string, product: string, model?: string, priceType?: string) {
  const answer = await fetchApi<number | string>({
    method: 'promo/getTotalPromoMileages',
    product,
    token,
    model,
    priceType,
  });
  if (answer === null) return 0; // a zero arrives as an empty answer
  if (typeof answer === 'object') return answer;
  return Number.isFinite(Number(answer)) ? Number(answer) : undefined;
}

/** Holds a car whose rent is about to end. `date_start` counts Unix seconds. */
export const createPriorityRent = (
  model: string | undefined,
  engine: string | undefined,
  color: string | undefined,
  transport_park: string | undefined,
  price_type: string | undefined,
  date_start: number | string,
) =>
  sendApi({
    method: 'vehicle/setPrebooked',
    model,
    engine,
    color,
    transport_park,
    price_type,
    date_start,
  });
