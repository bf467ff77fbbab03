import type { Account } from './Account.ts';
import type { Model, Trim } from './models.ts';
import type { Benefit, Tariff } from './Rent.ts';

export type Plan = {
  tariff: Tariff;
  priceType: string;
  /** Months. */
  size: number;
  /** Kilometres a month; 0 stands for as many as one likes. */
  mileage: number;
  /** Against the trim's own price. */
  factor: number;
};

const plans: Plan[] = [
  { tariff: 'freedom', priceType: 'LIGHT', size: 6, mileage: 1500, factor: 1 },
  { tariff: 'freedom', priceType: 'MIDDLE', size: 6, mileage: 2500, factor: 1.12 },
  { tariff: 'freedom', priceType: 'FULL', size: 6, mileage: 0, factor: 1.31 },
  { tariff: 'freedom_organization', priceType: 'FULL', size: 12, mileage: 0, factor: 1.31 },
  { tariff: 'vozodered', priceType: 'HALF_YEAR', size: 6, mileage: 2500, factor: 0.833 },
  { tariff: 'freedom_vavova', priceType: '1_3_MONTH_VAVOVA', size: 1, mileage: 2500, factor: 1.17 },
];

/** What a tariff offers by the month; nothing, if it is the daily one. */
export const plansOf = (wanted?: Tariff) => plans.filter(({ tariff }) => tariff === wanted);

/** The plan of a price type; a customer who has not chosen any gets the first. */
export const planOf = (tariff?: Tariff, priceType?: string) =>
  plansOf(tariff).find((plan) => plan.priceType === priceType) ?? plansOf(tariff)[0];

/** Roubles for each kilometre above those of a rent, whatever its tariff. */
export const OVER_LIMIT_PRICE = 10;

/** For what is missing in the tank of a daily rent, and for each hour that it is late. */
export const LITRE_PRICE = 70;
export const LATE_HOUR_PRICE = 450;

/** Kilometres a day with the daily tariff. */
const DAILY_MILEAGE = 250;

/** A promotion may add kilometres to those of a tariff. */
const withBonus = ({ bonusMileage }: Account, tariff: Tariff, mileage: number) =>
  mileage + (bonusMileage[tariff.toUpperCase()] ?? 0);

/** What the year promotion adds to a plan. Unless it gives everything, the customer has chosen one benefit. */
export function benefitsFor({ promotion }: Account, plan: Plan, chosen?: Benefit['name']): Benefit[] {
  if (!promotion || plan.tariff !== 'freedom') return [];
  return promotion.benefits
    .filter(({ name }) => promotion.both || name === chosen)
    .map(({ name, count, types = [] }) => ({
      name,
      count: types.find(({ type }) => type === plan.priceType)?.count ?? count,
    }));
}

export const countOfBenefit = (benefits: Benefit[], wanted: Benefit['name']) =>
  benefits.find(({ name }) => name === wanted)?.count ?? 0;

/** Bands of the daily tariff: the longer the rent, the cheaper the day. The last one has no end. */
export const dailyBands = [
  { type: '1_2_DAY', period: [1, 2], factor: 3 },
  { type: '3_6_DAY', period: [3, 6], factor: 2.6 },
  { type: '7_13_DAY', period: [7, 13], factor: 2.3 },
  { type: '14_30_DAY', period: [14, 30], factor: 1.96 },
];

const monthlyPrice = (trim: Trim, plan: Plan) => Math.round((trim.price * plan.factor) / 100) * 100;

export const bandPrice = (trim: Trim, { factor }: { factor: number }) =>
  Math.round((trim.price * factor) / 30 / 50) * 50;

const dailyPrice = (trim: Trim, days: number) =>
  bandPrice(trim, dailyBands.findLast(({ period }) => period[0] <= days) ?? dailyBands[0]);

/** What a month of a plan costs and includes. */
export const monthlyTerms = (account: Account, trim: Trim, plan: Plan) => ({
  price: monthlyPrice(trim, plan),
  mileageLimit: plan.mileage && withBonus(account, plan.tariff, plan.mileage),
});

/** What a day costs and includes: the same for all cars of a model. */
export const dailyTerms = (account: Account, { trims }: Model, days: number) => ({
  price: dailyPrice(trims[0], days),
  mileageLimit: withBonus(account, 'country', DAILY_MILEAGE),
});

/** The price that a card in the catalog begins with: a month at the tariff's cheapest. */
export function lowestPrice(trim: Trim, tariff?: Tariff) {
  const plan = planOf(tariff);
  return plan ? monthlyPrice(trim, plan) : dailyPrice(trim, 30) * 30;
}
