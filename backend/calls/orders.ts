import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { cityOf } from '../world/cities.ts';
import { addMonths, HOUR, SECOND, startOn } from '../world/dates.ts';
import { hasDebts } from '../world/debts.ts';
import { optionsCost } from '../world/options.ts';
import { monthlyPrice, planOf } from '../world/prices.ts';
import type { Benefit, Rent } from '../world/Rent.ts';
import { addRent, freeCar, isActive, newId } from '../world/rents.ts';
import { endAfter, payMonth } from '../world/rentTerms.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

type MonthlyOrder = {
  /** Unix seconds, as text with a year promotion. */
  start_data: number | string;
  type: string;
  model: string;
  engine: string;
  color: string;
  transport_park: string;
  options: string[];
  /** All three are null when the customer comes to the dealership. */
  lat: number | null;
  lon: number | null;
  address: string | null;
  yearBenefit?: Benefit['name'];
};

const soldOut = { success: false };

function chosenBenefits({ promotion }: Account, name?: Benefit['name']) {
  if (!promotion) return [];
  return promotion.both ? promotion.benefits : promotion.benefits.filter((benefit) => benefit.name === name);
}

const deliveryTo = ({ lat, lon, address }: MonthlyOrder): Rent['delivery'] =>
  address && lat !== null && lon !== null ? { address, point: { coordinates: [lon, lat] } } : undefined;

/** The rent comes into being with its first payment. */
function orderMonths(
  { world, account, params }: CallRequest<MonthlyOrder>,
  tariff: 'freedom' | 'freedom_vavova' | 'vozodered',
) {
  const car = freeCar(account, { ...params, fleet: tariff, dealership: params.transport_park });
  if (!car) return soldOut;
  const plan = planOf(tariff, params.type);
  const benefits = chosenBenefits(account, params.yearBenefit);
  const start = startOn(Number(params.start_data) * SECOND, cityOf(car.dealership.city).timeZone);
  const price = monthlyPrice(car.trim, plan);

  const optionsSum = optionsCost(params.options);
  const order_id = newId();
  world.rentOrders.set(order_id, {
    phone: account.phone,
    sum: price + optionsSum,
    book: () => {
      const end = endAfter({ start, benefits }, plan.size);
      const terms = { price, optionsSum, mileageLimit: plan.mileage, benefits, delivery: deliveryTo(params) };
      payMonth(addRent(world, account, { tariff, car, start, end, paidUntil: start, ...terms }));
      account.preBookedSuccess ||= account.preBooked?.car === car;
    },
  });
  return { success: true, order_id };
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
  }: CallRequest<{
    date_start: string;
    model: string;
    engine: string;
    color: string;
    transport_park: string;
  }>) => {
    if (account.rents.some((rent) => isActive(rent) && rent.tariff === 'freedom_organization'))
      return { code: 400, message: 'session_already_exists' };
    const car = freeCar(account, { ...params, fleet: 'freedom', dealership: params.transport_park });
    if (!car) throw new Refusal(409, 'The car has been taken');
    const { timeZone } = cityOf(car.dealership.city);
    const start = startOn(Date.parse(params.date_start) - timeZone * HOUR, timeZone);
    const plan = planOf('freedom', 'FULL');
    const end = addMonths(start, plan.size);
    addRent(world, account, {
      tariff: 'freedom_organization',
      car,
      start,
      end,
      price: monthlyPrice(car.trim, plan),
      mileageLimit: plan.mileage,
    });
    return done;
  },

  'vehicle/setPrebooked': ({
    account,
    params,
  }: CallRequest<{
    model: string;
    engine: string;
    color: string;
    transport_park: string;
    price_type: string;
    date_start: string;
  }>) => {
    const car = freeCar(account, { ...params, fleet: 'freedom', dealership: params.transport_park });
    if (!car) return { code: 409, message: 'The car has been taken' };
    const { model, engine, color, transport_park, price_type } = params;
    account.preBooked = {
      car,
      order: { model, engine, color, transport_park, price_type, date_start: Number(params.date_start) },
    };
    return done;
  },

  'vehicle/delPrebooked': ({ account, params }: CallRequest<{ vehicle_id: number }>) => {
    if (account.preBooked?.car.id !== Number(params.vehicle_id)) return { result: 'error' };
    account.preBooked = undefined;
    return done;
  },
};
