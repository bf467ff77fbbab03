import { randomBytes } from 'node:crypto';

import { Refusal } from '../Refusal.ts';
import type { Account } from './Account.ts';
import type { Car } from './cars.ts';
import type { Rent, RentStatus, Tariff } from './Rent.ts';
import { DAILY_MILEAGE, isMonthly } from './rentTerms.ts';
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

type NewRent = { tariff: Tariff; car: Car; start: number; end: number } & Partial<Rent>;

/** Books a car: the rent waits for its start, paid for unless something else is given. */
export function addRent(world: World, account: Account, { tariff, car, start, end, ...given }: NewRent) {
  const rent: Rent = {
    id: newId(),
    tariff,
    car,
    statuses: ['CREATED'],
    createdAt: world.now(),
    start,
    end,
    paidUntil: end,
    price: car.trim.price,
    mileageLimit: isMonthly({ tariff }) ? 2500 : DAILY_MILEAGE,
    benefits: [],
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
  account.rents.push(rent);
  return rent;
}

/** Rents of others that the customer may drive. */
export const rentsDrivenBy = (world: World, { phone }: Account) =>
  [...world.accounts.values()].flatMap((owner) =>
    owner.rents.filter(
      (rent) => isActive(rent) && rent.drivers.some((driver) => driver.phone === phone && driver.acceptedAt),
    ),
  );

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
