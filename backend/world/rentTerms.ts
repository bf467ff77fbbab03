import { cityOf } from './cities.ts';
import { addMonths, DAY, wallClock } from './dates.ts';
import { countOfBenefit } from './prices.ts';
import type { Rent } from './Rent.ts';

/** Kilometres of a plan without a limit. */
const ENDLESS = 99_999;

export const isMonthly = ({ tariff }: Pick<Rent, 'tariff'>) => tariff !== 'country';

/** The clock on the wall of the rent's dealership. */
export const dealerClock = ({ car }: Rent, instant: number) =>
  wallClock(instant, cityOf(car.dealership.city).timeZone);

/** Whole months from one instant to another, a started one counted. */
export function monthsBetween(from: number, to: number) {
  let months = 0;
  while (addMonths(from, months) < to) months++;
  return months;
}

/** Days given as a benefit follow the months that are paid for. */
const bonusTime = ({ benefits }: Pick<Rent, 'benefits'>) => countOfBenefit(benefits, 'DAYS') * DAY;

export const endAfter = (rent: Pick<Rent, 'start' | 'benefits'>, months: number) =>
  addMonths(rent.start, months) + bonusTime(rent);

/** Where the months end that have to be paid for. */
export const lastPayment = (rent: Rent) => rent.end - bonusTime(rent);

export const monthsOf = (rent: Rent) => monthsBetween(rent.start, lastPayment(rent));

/** With the last month the days behind it are settled too. */
export function payMonth(rent: Rent) {
  const next = addMonths(rent.paidUntil, 1);
  rent.paidUntil = next < lastPayment(rent) ? next : rent.end;
}

/** Lets the rent begin at another time. It keeps its months or days, and what is paid of them. */
export function moveRent(rent: Rent, start: number) {
  const [shift, months, paidMonths] = [start - rent.start, monthsOf(rent), paidPeriods(rent)];
  const isPaid = rent.paidUntil >= rent.end; // as every daily rent is
  rent.start = start;
  rent.end = isMonthly(rent) ? endAfter(rent, months) : rent.end + shift;
  rent.paidUntil = isPaid ? rent.end : addMonths(start, paidMonths);
}

/** Months, or days with the daily tariff. */
export function paidPeriods(rent: Rent) {
  const until = Math.min(rent.paidUntil, lastPayment(rent));
  return isMonthly(rent) ? monthsBetween(rent.start, until) : daysBetween(rent.start, until);
}

/** Without the options. */
export const paidSum = (rent: Rent) => Math.round(rent.price * paidPeriods(rent));

/** All of it comes back when the rent is cancelled before its start. */
export const refundSum = (rent: Rent) => (paidPeriods(rent) ? paidSum(rent) + rent.optionsSum : 0);

/** Kilometres that what has been paid so far includes. */
export const paidMileage = (rent: Rent) =>
  rent.mileageLimit
    ? rent.mileageLimit * paidPeriods(rent) + countOfBenefit(rent.benefits, 'MILEAGE')
    : ENDLESS;

export const daysBetween = (from: number, to: number) => Math.max(0, Math.ceil((to - from) / DAY));
