/*
 * Turns a chosen configuration into a rent or a pre-booking. Both monthly calls go through
 * orderMonths, which finds a free car, works out the plan, start, options and benefits, and leaves
 * the rest to orderRent. The organization call adds its rent directly through addRent, and a
 * pre-booking is kept on the account without becoming a rent.
 */
import { Refusal } from '../Refusal.ts';
import { cityOf } from '../world/cities.ts';
import { HOUR, SECOND, startOn } from '../world/dates.ts';
import { hasDebts } from '../world/debts.ts';
import { optionsCost } from '../world/options.ts';
import { benefitsFor, planOf } from '../world/prices.ts';
import type { Benefit, Rent } from '../world/Rent.ts';
import { addRent, freeCar, isActive, orderRent } from '../world/rents.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

type Configuration = { model: string; engine: string; color: string; transport_park: string };

type MonthlyOrder = Configuration & {
  /** Unix seconds, as text with a year promotion. */
  start_data: number | string;
  type: string;
  options: string[];
  /** All three are null when the customer comes to the dealership. */
  lat: number | null;
  lon: number | null;
  address: string | null;
  yearBenefit?: Benefit['name'];
};

/**
 * The monthly orders report a lack of cars as an ordinary answer, while the organization call
 * throws a Refusal.
 */
const soldOut = { success: false };

/**
 * Any missing part means no delivery. The coordinates are compared with null because 0 is a valid
 * value, and the point puts the longitude first.
 */
const deliveryTo = ({ lat, lon, address }: MonthlyOrder): Rent['delivery'] =>
  address && lat !== null && lon !== null ? { address, point: { coordinates: [lon, lat] } } : undefined;

function orderMonths(
  { world, account, params }: CallRequest<MonthlyOrder>,
  tariff: 'freedom' | 'freedom_vavova' | 'vozodered',
) {
  // The tariff doubles as the fleet to search, so the car comes from the stock of the tariff being
  // ordered.
  const car = freeCar(account, { ...params, fleet: tariff, dealership: params.transport_park });
  if (!car) return soldOut;
  const plan = planOf(tariff, params.type);
  // Number accepts the start both as a number and as text, and the seconds become milliseconds
  // before startOn. The time zone is that of the car's dealership, not of the customer's city.
  return orderRent(world, account, {
    tariff,
    plan,
    car,
    start: startOn(Number(params.start_data) * SECOND, cityOf(car.dealership.city).timeZone),
    optionsSum: optionsCost(params.options),
    benefits: benefitsFor(account, plan, params.yearBenefit),
    delivery: deliveryTo(params),
  });
}

export const orderCalls: Calls = {
  'reservationSession/checkCreation': ({ account }) => ({ result: !hasDebts(account) }),

  'order/create': (request: CallRequest<MonthlyOrder>) =>
    orderMonths(request, request.params.type === '1_3_MONTH_VAVOVA' ? 'freedom_vavova' : 'freedom'),

  'order/createVozodered': (request: CallRequest<MonthlyOrder>) => orderMonths(request, 'vozodered'),

  'client/acceptLeaseContract': () => done,

  'organization1/createSession': ({
    world,
    account,
    params,
  }: CallRequest<Configuration & { date_start: string; options: { name: string }[] }>) => {
    // One active organization rent per account; checked before a car is looked for. Ended rents
    // don't count.
    if (account.rents.some((rent) => isActive(rent) && rent.tariff === 'freedom_organization'))
      return { code: 400, message: 'session_already_exists' };
    const car = freeCar(account, { ...params, fleet: 'freedom', dealership: params.transport_park });
    if (!car) throw new Refusal(409, 'The car has been taken');
    const { timeZone } = cityOf(car.dealership.city);
    // For a plain date such as 2025-03-10 and timeZone 3, the subtraction gives 21:00 UTC on the
    // 9th, which is midnight at the dealership. The options arrive as objects here, so their names
    // are taken out first.
    addRent(world, account, {
      tariff: 'freedom_organization',
      car,
      start: startOn(Date.parse(params.date_start) - timeZone * HOUR, timeZone),
      optionsSum: optionsCost(params.options.map(({ name }) => name)),
    });
    return done;
  },

  'vehicle/setPrebooked': ({
    account,
    params,
  }: CallRequest<Configuration & { price_type: string; date_start: string }>) => {
    const car = freeCar(account, { ...params, fleet: 'freedom', dealership: params.transport_park });
    if (!car) return { code: 409, message: 'The car has been taken' };
    const { model, engine, color, transport_park, price_type } = params;
    // An account holds one pre-booking, so a new one replaces the old. The car is kept for the
    // check on deletion, the order repeats the customer's choice with the date as a number.
    account.preBooked = {
      car,
      order: { model, engine, color, transport_park, price_type, date_start: Number(params.date_start) },
    };
    return done;
  },

  'vehicle/delPrebooked': ({ account, params }: CallRequest<{ vehicle_id: number }>) => {
    // Without a pre-booking the left side is undefined and never equals a number, so that case
    // ends in the error as well.
    if (account.preBooked?.car.id !== Number(params.vehicle_id)) return { result: 'error' };
    account.preBooked = undefined;
    return done;
  },
};
