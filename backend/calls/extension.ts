/*
 * Extends rents in two ways, depending on whether the rent runs by month or by day. The info call
 * lists the periods on offer and fills either the freedom or the country fields, leaving the other
 * pair empty. The extending call moves a monthly rent at once, but for a daily rent it opens a
 * gateway order whose pay callback makes the change.
 */
import { cityOf } from '../world/cities.ts';
import { addMonths, DAY, HOUR } from '../world/dates.ts';
import { hasDebts } from '../world/debts.ts';
import { openGatewayOrder } from '../world/gatewayOrder.ts';
import { bandPrice, dailyBands, dailyTerms } from '../world/prices.ts';
import type { Rent } from '../world/Rent.ts';
import { ownRent } from '../world/rents.ts';
import { daysBetween, dealerClock, isMonthly, monthsOf, moveRent, paidSum } from '../world/rentTerms.ts';
import type { Language } from '../world/texts.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

const LONGEST_MONTHS = 12;
const LONGEST_EXTRA_DAYS = 14;

const notLonger = { code: 400, message: 'The rent does not get longer' };

function monthItems(rent: Rent) {
  const current = monthsOf(rent);
  // A rent already longer than twelve months still shows all its months.
  return Array.from({ length: Math.max(current, LONGEST_MONTHS) }, (_, month) => {
    // Counted from the start of the rent, not from the previous month's end, so a short month
    // doesn't shift the later ones.
    const end = addMonths(rent.start, month + 1);
    // With three months booked and one paid, month 0 is PAYED, months 1 and 2 are SUSPENSE and the
    // rest are POSSIBLE.
    const status = month >= current ? 'POSSIBLE' : end <= rent.paidUntil ? 'PAYED' : 'SUSPENSE';
    return {
      date_start: dealerClock(rent, addMonths(rent.start, month)),
      date_end: dealerClock(rent, end),
      status,
      price: rent.price,
    };
  });
}

/** What stands behind the tariff's name. */
const planOf = (months: number, lang: Language) => `${months} ${lang === 'ru' ? 'мес.' : 'months'}`;

function dayItems(rent: Rent, now: number) {
  // A rent 2.5 days late gives 2, so the first day offered is three days after its end and still
  // lies ahead. Before the end the result is 0.
  const daysLate = Math.max(0, Math.floor((now - rent.end) / DAY));
  return Array.from({ length: LONGEST_EXTRA_DAYS }, (_, day) => ({
    dts: dealerClock(rent, rent.end + (daysLate + day + 1) * DAY).slice(0, 10),
    status: 'POSSIBLE',
  }));
}

export const extensionCalls: Calls = {
  'prolongation/prolongateInfo': ({ world, account, params, lang }: CallRequest<{ vehicle_id: number }>) => {
    const rent = ownRent(account, params.vehicle_id);
    if (hasDebts(account)) return { code: 400, message: 'There are debts to pay first' };
    const isByMonth = isMonthly(rent);
    return {
      freedomItems: isByMonth ? monthItems(rent) : [],
      freedomPrices: isByMonth
        ? [
            { period: [1, 6], price: rent.price, description: planOf(6, lang) },
            { period: [7, 12], price: rent.price, description: planOf(12, lang) },
          ]
        : [],
      countryItems: isByMonth ? [] : dayItems(rent, world.now()),
      countryPrices: isByMonth
        ? []
        : dailyBands.map((band) => ({
            type: band.type,
            period: band.period,
            price: bandPrice(rent.car.model.trims[0], band),
          })),
    };
  },

  'prolongation/prolongateSession': (
    request: CallRequest<{ vehicle_id: number; period?: number; date_end?: string }>,
  ) => {
    const { world, account, params } = request;
    const rent = ownRent(account, params.vehicle_id);
    if (params.date_end === undefined) {
      // Months are extended at once and paid for as they come. The length arrives less one.
      const months = Number(params.period) + 1;
      // Written as a negation so that a missing period, which becomes NaN, is refused as well.
      if (!(months > monthsOf(rent))) return notLonger;
      moveRent(rent, rent.start, months);
      return done;
    }
    // The new end keeps the time of day of the old one, as the dealership's clock shows it.
    const hour = dealerClock(rent, rent.end).slice(11);
    // Taking off the zone's hours turns the dealership's clock back into a moment.
    const end = Date.parse(`${params.date_end}T${hour}`) - cityOf(rent.car.dealership.city).timeZone * HOUR;
    // An unreadable date gives NaN and is refused here too.
    if (!(end > Math.max(rent.end, world.now()))) return notLonger;
    const days = daysBetween(rent.start, end);
    // The rate is that of the whole new length, but only the added days are charged: five days
    // extended by three cost three times the eight-day rate.
    const sum = dailyTerms(account, rent.car.model, days).price * daysBetween(rent.end, end);
    return openGatewayOrder(request, {
      sum,
      pay: () => {
        // With 10000 paid for five days and 5400 for three more, the price becomes 15400 / 8 =
        // 1925 a day. This has to come first, while paidSum still sees the old end and paidUntil.
        rent.price = (paidSum(rent) + sum) / days; // the added days may cost less than the first ones
        rent.end = end;
        rent.paidUntil = end;
      },
    });
  },
};
