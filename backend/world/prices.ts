import type { Fleet } from './cars.ts';
import type { Trim } from './models.ts';

type Plan = {
  priceType: string;
  /** Months. */
  size: number;
  /** Kilometres a month; 0 stands for as many as one likes. */
  mileage: number;
  /** Roubles for each kilometre above. */
  finePrice: number;
  /** Against the trim's own price. */
  factor: number;
};

export const plans: Record<Exclude<Fleet, 'country'>, Plan[]> = {
  freedom: [
    { priceType: 'LIGHT', size: 6, mileage: 1500, finePrice: 9, factor: 1 },
    { priceType: 'MIDDLE', size: 6, mileage: 2500, finePrice: 8, factor: 1.12 },
    { priceType: 'FULL', size: 6, mileage: 0, finePrice: 0, factor: 1.31 },
  ],
  vozodered: [{ priceType: 'HALF_YEAR', size: 6, mileage: 2500, finePrice: 9, factor: 0.833 }],
  freedom_vavova: [{ priceType: '1_3_MONTH_VAVOVA', size: 1, mileage: 2500, finePrice: 10, factor: 1.17 }],
};

/** The plan of a price type; a customer who has not chosen any gets the first. */
export const planOf = (fleet: Exclude<Fleet, 'country'>, priceType?: string) =>
  plans[fleet].find((plan) => plan.priceType === priceType) ?? plans[fleet][0];

/** Bands of the daily tariff: the longer the rent, the cheaper the day. The last one has no end. */
export const dailyBands = [
  { type: '1_2_DAY', period: [1, 2], factor: 3 },
  { type: '3_6_DAY', period: [3, 6], factor: 2.6 },
  { type: '7_13_DAY', period: [7, 13], factor: 2.3 },
  { type: '14_30_DAY', period: [14, 30], factor: 1.96 },
];

export const monthlyPrice = (trim: Trim, plan: Plan) => Math.round((trim.price * plan.factor) / 100) * 100;

export const bandPrice = (trim: Trim, { factor }: { factor: number }) =>
  Math.round((trim.price * factor) / 30 / 50) * 50;

export const dailyPrice = (trim: Trim, days: number) =>
  bandPrice(trim, dailyBands.findLast(({ period }) => period[0] <= days) ?? dailyBands[0]);

/** The price that a card in the catalog begins with: a month at the tariff's cheapest. */
export const lowestPrice = (trim: Trim, fleet: Fleet) =>
  fleet === 'country' ? dailyPrice(trim, 30) * 30 : monthlyPrice(trim, plans[fleet][0]);
