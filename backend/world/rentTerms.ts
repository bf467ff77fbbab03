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

/** Where so many paid months end. With the last one the days behind it are settled too. */
const paidEnd = (rent: Rent, months: number) =>
  months < monthsOf(rent) ? addMonths(rent.start, months) : rent.end;

export function payMonth(rent: Rent) {
  rent.paidUntil = paidEnd(rent, paidPeriods(rent) + 1);
}

/** Lets the rent begin at another time, or last other months. What is paid of it stays paid. */
export function moveRent(rent: Rent, start: number, months = monthsOf(rent)) {
  const [shift, paidMonths] = [start - rent.start, paidPeriods(rent)];
  rent.start = start;
  rent.end = isMonthly(rent) ? endAfter(rent, months) : rent.end + shift;
  rent.paidUntil = isMonthly(rent) ? paidEnd(rent, paidMonths) : rent.end;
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
