/*
 * Gives each test number its starting state, chosen by the last two digits of the phone.
 * resetAccount stores a fresh registered account first and then runs one row, which changes that
 * account in place, so a row states only the differences. Rents are made through bookedRent or
 * runningRent, which both pass through addRent, and a row then adjusts, ends or cancels the rent
 * it gets back. Rows 15 and 33 also change rents of other customers, whose accounts are created on
 * demand. Dates count from world.now(), so the states keep their distance from the present.
 */
import type { Account } from './Account.ts';
import {
  documentsBanner,
  loyaltyBanner,
  loyaltyBenefits,
  priorityBanner,
  prolongationBanner,
} from './banners.ts';
import { addMonths, DAY, HOUR, startOn } from './dates.ts';
import { dailyDebt, debt, fine, mileageDebt } from './debts.ts';
import { cancelRent, endRent } from './endRent.ts';
import { allNotices } from './notices.ts';
import type { Game, Rent, Tariff } from './Rent.ts';
import { addRent, newId } from './rents.ts';
import { daysBetween } from './rentTerms.ts';
import { carsFor, fleetOf } from './stock.ts';
import type { World } from './World.ts';

/** `firstRentOf` finds the rent of another row's customer within the same group of numbers. */
type Row = (account: Account, world: World, firstRentOf: (row: string) => Rent) => void;

const MOSCOW = 3;
/**
 * Added to the mileage for each day a running rent has lasted: 100 days give 4000 km.
 */
const DAILY_KILOMETRES = 40;

/** The number of another row's customer, within the same group of numbers. */
export const phoneInRow = ({ phone }: Account, row: string) => phone.slice(0, -2) + row;

/**
 * Keeps one entry per phone by dropping the old one before adding the new. Leaving out acceptedAt
 * therefore also undoes an earlier acceptance.
 */
function setDriver(rent: Rent, phone: string, acceptedAt?: number) {
  rent.drivers = [
    ...rent.drivers.filter((driver) => driver.phone !== phone),
    { id: newId(), phone, acceptedAt },
  ];
}

/**
 * Takes the first match in Moscow, which is why MOSCOW serves as the time zone for every start.
 * The model must have a car in that tariff's fleet, since an empty list would yield undefined.
 */
const someCar = (tariff: Tariff, model: string) =>
  carsFor({ fleet: fleetOf(tariff), city: 'moscow', model })[0];

/** When a car is handed over some days from now, or as many days ago. */
const inDays = (world: World, days: number) => startOn(world.now() + days * DAY, MOSCOW);

/** A running rent, all paid. One of half a year ends some days from now, up to three earlier if a month is short. */
function runningRent(
  world: World,
  account: Account,
  {
    tariff = 'freedom',
    model = 'Dorna',
    daysLeft = 90,
    ...given
  }: Partial<Rent> & { model?: string; daysLeft?: number } = {},
) {
  // A start in `given` replaces the computed one, and daysLeft then has no effect. Otherwise an
  // end aimed at 31 August puts the start on 28 February, and six months on from there is 28
  // August.
  const rent = addRent(world, account, {
    tariff,
    car: someCar(tariff, model),
    start: addMonths(inDays(world, daysLeft), -6),
    statuses: ['STARTED'],
    ...given,
  });
  // Must follow addRent, which settles the end; rows 23 and 25 set an earlier date afterwards.
  rent.paidUntil = rent.end;
  // Only the current reading grows. mileageAtStart stays, so the difference shows what was driven.
  rent.telemetry.mileage += DAILY_KILOMETRES * daysBetween(rent.start, world.now());
  return rent;
}

/** A booked car whose rent begins some days from now, or began as many days ago. */
function bookedRent(world: World, account: Account, daysAhead: number, given: Partial<Rent> = {}) {
  // The tariff is read here only to pick a car of the right fleet; it reaches the rent through
  // `given`, or as the default.
  const { tariff = 'freedom' } = given;
  const car = someCar(tariff, 'Dorna');
  return addRent(world, account, { tariff, car, start: inDays(world, daysAhead), ...given });
}

/**
 * A function, so that each rent gets a game object of its own to change.
 */
const game = (newUser: boolean): Game => ({
  status: 'CanJoin',
  newUser,
  nickName: '',
  startedAt: 0,
  currentDay: 0,
  statusGame: 'AWAIT',
  driverStatus: 'great_driver',
  hasWon: false,
});

/**
 * Rows 17 and 24 share this one object. Replace it on an account rather than edit it, or the edit
 * would show in both and outlast a reset.
 */
const promotion = { type: 'FirstYearTogetherPromo', benefits: loyaltyBenefits, both: false };

/** What sets each number's customer apart from a registered one without a rent, a debt or a notice. */
export const accountRows: Record<string, Row> = {
  '01': () => {},
  '02': (account) => {
    account.cards = [];
  },
  '03': (account) => {
    // Also the state of numbers that have no row or belong to another operator, because rowOf
    // falls back to 03.
    Object.assign(account, { status: 1, email: '', cards: [] });
  },
  '04': (account) => {
    account.status = 3;
  },
  '05': (account) => {
    // The verdict stays at 4 from newAccount, so this check ends in registration; rows 06 and 07
    // end in 3 and 0 instead.
    account.status = 2;
  },
  '06': (account) => {
    Object.assign(account, { status: 2, verdict: { status: 3 } });
  },
  '07': (account) => {
    Object.assign(account, { status: 2, verdict: { status: 0 } });
  },
  '08': (account) => {
    Object.assign(account, { status: 2, cards: [] });
  },
  '09': (account) => {
    // The status stays 4: the refusal alone marks this customer.
    account.refusal = 'user_blocked';
  },
  '10': (account) => {
    account.refusal = 'User not found!';
  },
  '11': (account) => {
    account.status = 13;
  },
  '12': (account) => {
    account.isDeleted = true;
  },
  '13': (account) => {
    account.allowDev = true;
  },
  '14': (account, world) => {
    // There is no rent here; the car only gives the fines and debts something to refer to.
    const now = world.now();
    const car = someCar('freedom', 'Harlow');
    account.fines = [
      fine(now, car, { _id: 'fine-1', price: 250, daysAgo: 4 }),
      fine(now, car, { _id: 'fine-2', price: 500, daysAgo: 31, status: 'PAYED' }),
      fine(now, car, { _id: 'fine-3', price: 250, daysAgo: 60, status: 'CANCEL' }),
    ];
    account.debts = [
      debt(now, car, { _id: 'debt-1', daysAgo: 6, ...mileageDebt }),
      debt(now, car, { _id: 'debt-2', daysAgo: 9, ...dailyDebt }),
      debt(now, car, {
        _id: 'debt-3',
        debtType: 'DEBT_EVACUATION',
        price: 7100,
        daysAgo: 45,
        status: 'PAYED',
      }),
      debt(now, car, {
        _id: 'debt-4',
        debtType: 'DEBT_DAMAGE',
        price: 12_000,
        daysAgo: 70,
        status: 'CANCEL',
      }),
    ];
    account.suspendedDebts = [
      debt(now, car, { _id: 'debt-5', debtType: 'DEBT_DAMAGE', price: 4300, daysAgo: 2 }),
    ];
  },
  '15': (account, world, firstRentOf) => {
    Object.assign(account, allNotices(world.now()));
    // firstRentOf builds the accounts of rows 23 and 24 if they do not exist yet. Neither row may
    // ask for this customer's rent in turn, as this account has none. No acceptedAt is given, so
    // both invitations are open.
    for (const row of ['23', '24']) setDriver(firstRentOf(row), account.phone);
  },
  '16': (account) => {
    account.banners = [loyaltyBanner, priorityBanner, prolongationBanner(), documentsBanner];
    // Merged into the existing object, so buttonActive and documentsExpired keep their values.
    Object.assign(account.rescoring, { scoringStatus: 'needScoring', scoringRequired: true });
  },
  '17': (account) => {
    account.promotion = promotion;
    account.bonusMileage = { FREEDOM_VAVOVA: 500, COUNTRY: 300 };
  },

  '20': (account, world) => {
    bookedRent(world, account, 5);
  },
  '21': (account, world) => {
    bookedRent(world, account, -1, { cancelFine: 1500 });
  },
  '22': (account, world) => {
    bookedRent(world, account, -1, { statuses: ['CHECKING'] });
  },
  '23': (account, world) => {
    const now = world.now();
    const rent = runningRent(world, account, { model: 'Harlow', daysLeft: 65 });
    // Four of six months are paid. With 65 days left and two months taking 59 to 62 of them, the
    // next payment is roughly 3 to 6 days away.
    rent.paidUntil = addMonths(rent.start, 4);
    // Only the phones are needed here, so the accounts of rows 33 and 15 are not created and no
    // circle arises with their rows.
    setDriver(rent, phoneInRow(account, '33'), now - 20 * DAY);
    setDriver(rent, phoneInRow(account, '15'));
    account.debts = [
      debt(now, rent.car, { _id: 'debt-1', daysAgo: 2, ...mileageDebt }),
      debt(now, rent.car, { _id: 'debt-2', debtType: 'REQUEST_CHANGE_PRICE', price: 1800, daysAgo: 3 }),
      debt(now, rent.car, { _id: 'debt-3', debtType: 'DEBT_EVACUATION', price: 7100, daysAgo: 5 }),
    ];
  },
  '24': (account, world) => {
    // Another car than that of row 23: the customer of row 15 may drive both.
    const rent = runningRent(world, account, { model: 'Ortiva', daysLeft: 20 });
    account.promotion = promotion;
    account.banners = [loyaltyBanner, prolongationBanner(rent)];
  },
  '25': (account, world) => {
    const paidUntil = world.now() - 10 * HOUR;
    // The paid period must end a whole number of months after the start. From 30 April two months
    // back is 28 February, and two months on is 28 April, so one month is used: 30 March leads
    // back to 30 April.
    const isDayThere = addMonths(addMonths(paidUntil, -2), 2) === paidUntil; // not in a shorter month
    const rent = runningRent(world, account, { start: addMonths(paidUntil, isDayThere ? -2 : -1) });
    rent.paidUntil = paidUntil;
  },
  '26': (account, world) => {
    runningRent(world, account, { tariff: 'freedom_vavova', start: inDays(world, -1) });
  },
  '27': (account, world) => {
    bookedRent(world, account, -1, {
      tariff: 'vozodered',
      statuses: ['CHECKING'],
      damages: [
        { part: 'ext_left', class: 'scratch', photo: ['scratch.png'] },
        { part: 'hood', class: 'chipping', photo: ['chip.png', 'scratch.png'] },
      ],
    });
  },
  '28': (account, world) => {
    bookedRent(world, account, 3, { tariff: 'country', end: inDays(world, 8) });
  },
  '29': (account, world) => {
    runningRent(world, account, { tariff: 'country', start: inDays(world, -4), end: inDays(world, 1) });
  },
  '30': (account, world) => {
    const end = world.now() - 6 * HOUR;
    // Without `as const` the tariff would widen to string and no longer fit Rent.
    const given = { tariff: 'country', start: end - 3 * DAY, end } as const;
    endRent(world, account, runningRent(world, account, given), true);
  },
  '31': (account, world) => {
    endRent(world, account, runningRent(world, account));
  },
  '32': (account, world) => {
    // The booking is made first, with its fine already set, and then handed to cancelRent.
    cancelRent(account, bookedRent(world, account, 1, { cancelFine: 1500 }));
  },
  '33': (account, world, firstRentOf) => {
    runningRent(world, account, { model: 'Marisol' });
    // Repeats what row 23 does, so this driver is back in that rent even if it existed already and
    // its drivers had changed.
    setDriver(firstRentOf('23'), account.phone, world.now() - 20 * DAY);
  },
  '34': (account, world) => {
    // These statuses replace the default STARTED: the rent is running, and its extension waits
    // second in the list.
    runningRent(world, account, { daysLeft: 10, statuses: ['STARTED', 'WAIT_PROLONGED_SESSION_START'] });
  },

  '40': (account) => {
    Object.assign(account, { type: 'org', org: { status: 9 } });
  },
  '41': (account) => {
    Object.assign(account, { type: 'org', org: { status: 2 } });
  },
  '42': (account, world) => {
    Object.assign(account, { type: 'org', org: { status: 9 } });
    bookedRent(world, account, -1, { tariff: 'freedom_organization' });
  },

  '50': (account, world) => {
    runningRent(world, account, { game: game(false) });
  },
  '51': (account, world) => {
    runningRent(world, account, { game: game(true) });
  },
  '60': (account, world) => {
    runningRent(world, account, { tires: { isEnabled: true } });
  },

  '70': (account, world) => {
    account.deletionTickets = [{ status: 'CREATED', createdAt: world.now() - DAY, email: account.email }];
  },
  '71': (account, world) => {
    account.deletionTickets = [
      { status: 'REJECTED', createdAt: world.now() - 9 * DAY, email: account.email },
    ];
  },
};
