import { randomBytes } from 'node:crypto';

import { Refusal } from '../Refusal.ts';
import type { Account } from './Account.ts';
import type { Car } from './cars.ts';
import { dailyTerms, monthlyTerms, planOf, type Plan } from './prices.ts';
import type { Rent, RentStatus, Tariff } from './Rent.ts';
import { daysBetween, endAfter, payMonth } from './rentTerms.ts';
import { carsFor, type Choice } from './stock.ts';
import type { World } from './World.ts';

const activeStatuses = new Set<RentStatus>([
  'CREATED',
  'CHECKING',
  'STARTED',
  'WAIT_HALF_SESSION_START',
  'WAIT_PROLONGED_SESSION_START',
]);

export const isActive = ({ statuses }: Rent) => activeStatuses.has(statuses[0]);

export const newId = () => randomBytes(12).toString('hex');

type NewRent = { tariff: Tariff; plan?: Plan; car: Car; start: number } & Partial<Rent>;

/** A booked car that waits for its start. All its days are paid for, or its first month; a company pays later. */
function createRent(world: World, account: Account, { tariff, plan = planOf(tariff), ...given }: NewRent) {
  const { car, start, benefits = [], end = endAfter({ start, benefits }, plan.size) } = given;
  const rent: Rent = {
    id: newId(),
    tariff,
    statuses: ['CREATED'],
    createdAt: world.now(),
    end,
    paidUntil: plan ? start : end,
    ...(plan
      ? monthlyTerms(account, car.trim, plan)
      : dailyTerms(account, car.model, daysBetween(start, end))),
    optionsSum: 0,
    benefits,
    drivers: [],
    damages: [],
    cancelFine: 0,
    distance: 120,
    telemetry: {
      mileage: 8400,
      mileageAtStart: 8400,
      fuel: 82,
      fuelAtStart: 82,
      isLocked: true,
      isTrunkOpen: false,
      isEngineOn: false,
      reportedAt: world.now(),
      isSilent: false,
    },
    ...given,
  };
  if (rent.paidUntil === start && tariff !== 'freedom_organization') payMonth(rent);
  return rent;
}

export function addRent(world: World, account: Account, given: NewRent) {
  const rent = createRent(world, account, given);
  account.rents.push(rent);
  return rent;
}

/** The rent comes into being with its first payment. */
export function orderRent(world: World, account: Account, given: NewRent) {
  const rent = createRent(world, account, given);
  world.rentOrders.set(rent.id, { phone: account.phone, rent });
  return { success: true, order_id: rent.id };
}

/** Rents whose owners have named this customer as a driver, with the entry of each. */
export const invitationsOf = (world: World, { phone }: Account) =>
  [...world.accounts.values()].flatMap((owner) =>
    owner.rents.filter(isActive).flatMap((rent) => {
      const driver = rent.drivers.find((other) => other.phone === phone);
      return driver ? [{ owner, rent, driver }] : [];
    }),
  );

/** Rents of others that the customer may drive. */
export const rentsDrivenBy = (world: World, account: Account) =>
  invitationsOf(world, account).flatMap(({ rent, driver }) => (driver.acceptedAt ? rent : []));

/** The running and waiting rents of the customer, as an owner or as an additional driver. */
export const rentsInHand = (world: World, account: Account) => [
  ...account.rents.filter(isActive),
  ...rentsDrivenBy(world, account),
];

export const findRent = (world: World, account: Account, carId: number | string) =>
  rentsInHand(world, account).find(({ car }) => car.id === Number(carId));

export const findOwnRent = ({ rents }: Account, carId: number | string) =>
  rents.find((rent) => isActive(rent) && rent.car.id === Number(carId));

export function ownRent(account: Account, carId: number | string) {
  const rent = findOwnRent(account, carId);
  if (!rent) throw new Refusal(409, 'session_not_found');
  return rent;
}

/** The car that an order for the choice would get: the one held for the customer, or the first free one. */
export function freeCar({ rents, preBooked }: Account, choice: Choice) {
  const fitting = carsFor(choice).filter(
    (car) => car.supply !== 'rented' && !rents.some((rent) => isActive(rent) && rent.car === car),
  );
  return fitting.find((car) => car === preBooked?.car) ?? fitting[0];
}
