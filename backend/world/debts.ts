/*
 * Builds the records of what a customer owes and tells whether anything is still open. Both
 * builders count their dates back from `now` and take the car's fields from one helper. The
 * ready-made debts carry neither an id nor an age, so a caller has to add these before handing
 * them to `debt`.
 */
import type { Account, Debt } from './Account.ts';
import type { Car } from './cars.ts';
import { DAY, isoText, shownDay } from './dates.ts';
import { LATE_HOUR_PRICE, LITRE_PRICE, OVER_LIMIT_PRICE } from './prices.ts';

const carFields = ({ model, license }: Car) => ({ vehicleModel: model.name, vehicleLicense: license });

/**
 * `price` is the amount before the 100 that `fine` adds: 500 is billed as 600, while `debt` keeps
 * it as it is.
 */
type Given = { _id: string; price: number; daysAgo: number; status?: string };

/** A fine of the traffic police, paid by the service and passed on. */
export const fine = (
  now: number,
  car: Car,
  { _id, price, daysAgo, status = 'WAIT_PAYMENT' }: Given,
): Debt => ({
  _id,
  status,
  price: price + 100,
  date_create: isoText(now - daysAgo * DAY),
  date_debt: isoText(now - (daysAgo - 2) * DAY),
  ...carFields(car),
  vehicleName: car.model.name,
  payment_issuer_name: 'ЦАФАП ОДД ГИБДД ГУ МВД России по г. Москве',
  resolution_number: `188101772${String(price * 7919).padStart(11, '0')}`,
  date_decision: `${shownDay(now - daysAgo * DAY)} 14:05`,
  location: 'Москва, Ленинградский проспект, 71',
  koap_code: '12.9 ч. 2',
  koap_text: 'Превышение скорости на величину более 20, но не более 40 километров в час',
  id20_total_amount: price * 2,
  company_pay_with_discount: price,
  company_pay_without_discount: 0,
  company_price_percent: 100,
});

/** A charge of the service's own. */
export const debt = (
  now: number,
  car: Car,
  { _id, price, daysAgo, status = 'WAIT_PAYMENT', ...own }: Given & { debtType: string; details?: object },
): Debt => ({
  _id,
  status,
  price,
  date_create: isoText(now - daysAgo * DAY),
  date_debt: isoText(now - daysAgo * DAY),
  ...carFields(car),
  ...own,
});

/**
 * 240 km at 10 make 2400. Both debts below share this object, so changing it through one changes
 * the other.
 */
const mileage = {
  mileage_limit: 1500,
  over_limit: 240,
  price: OVER_LIMIT_PRICE,
  debt: 240 * OVER_LIMIT_PRICE,
};
const days = { count: 1, debt: 12 * LATE_HOUR_PRICE };
/**
 * 41 less 30 gives the 11 litres, written out twice here; change them together.
 */
const gasoline = { start: 41, end: 30, fuelSpent: 11, price: LITRE_PRICE, debt: 11 * LITRE_PRICE };

export const mileageDebt = { debtType: 'DEBT_MILEAGE', price: mileage.debt, details: { mileage } };

/**
 * 2400 + 5400 + 770 = 8570, the sum of the parts in `details`.
 */
export const dailyDebt = {
  debtType: 'DEBT_END_COUNTRY',
  price: mileage.debt + days.debt + gasoline.debt,
  details: { mileage, days, gasoline },
};

/**
 * Any status but these two counts as due, so a new one blocks orders until it is listed here.
 */
export const isDue = ({ status }: Debt) => status !== 'PAYED' && status !== 'CANCEL';

/** Nobody with an open bill may order or extend. */
export const hasDebts = ({ fines, debts, endBills }: Account) =>
  [...fines, ...debts].some(isDue) || endBills.length > 0;
