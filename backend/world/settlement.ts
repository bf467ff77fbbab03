import { addMonths, DAY, HOUR, SECOND } from './dates.ts';
import { LATE_HOUR_PRICE, LITRE_PRICE, OVER_LIMIT_PRICE } from './prices.ts';
import type { Rent } from './Rent.ts';
import {
  daysBetween,
  dealerClock,
  monthsBetween,
  monthsOf,
  paidMileage,
  paidPeriods,
  paidSum,
} from './rentTerms.ts';
import { litresIn, reportOf } from './telemetry.ts';
import type { World } from './World.ts';

/** With this much left an end is early, and costs a share of every month that has begun. */
const EARLY = 30 * DAY;
const EARLY_SHARE = 0.1;

/** In its first days a Vavova rent costs a tenth of what was paid for each day that has begun. */
const REFUND_DAYS = 10;
const FREE_TIME = 600 * SECOND;

function unusedSum(rent: Rent, now: number) {
  if (rent.tariff !== 'freedom_vavova') return paidSum(rent) - rent.price * begunMonths(rent, now).length;
  const used = now - rent.start < FREE_TIME ? 0 : daysBetween(rent.start, now);
  return Math.round(paidSum(rent) * Math.max(0, 1 - used / REFUND_DAYS));
}

/** An hour that has only begun costs nothing, nor does the one before it. Bills know no parts of a second. */
function hoursAfter(end: number, now: number) {
  const time = Math.floor(now / SECOND) * SECOND - Math.floor(end / SECOND) * SECOND;
  const wholeHours = Math.floor(time / HOUR);
  const hasBegunAnother = time % HOUR > 0;
  return Math.max(0, hasBegunAnother ? wholeHours - 1 : wholeHours);
}

const drivenBy = (world: World, rent: Rent) => {
  const { mileage, mileageAtStart } = reportOf(world, rent);
  return mileage - mileageAtStart;
};

/** Those that are paid for. What has not begun costs nothing. */
function begunMonths(rent: Rent, now: number) {
  return Array.from({ length: paidPeriods(rent) }, (_, month) => addMonths(rent.start, month))
    .filter((start) => start <= now)
    .map((start, month) => ({
      sdt: `${rent.id}-${month}`,
      date_start: dealerClock(rent, start),
      date_end: dealerClock(rent, addMonths(rent.start, month + 1)),
      price: rent.price,
    }));
}

/** What a monthly rent costs in the end, if it ended now. */
export function monthlySettlement(world: World, rent: Rent) {
  const now = Math.max(world.now(), rent.start);
  const isEarly = rent.tariff !== 'freedom_vavova' && rent.end - now >= EARLY;
  const months = begunMonths(rent, now);
  const early = isEarly ? Math.round(rent.price * EARLY_SHARE) : 0;
  const overLimit = Math.max(0, drivenBy(world, rent) - paidMileage(rent));
  const cancelDebt = early * months.length;
  const mileageDebt = overLimit * OVER_LIMIT_PRICE;
  return {
    normal: !isEarly,
    earlyTerminationPreliminaryPrice: cancelDebt,
    untimely: {
      session_id: rent.id,
      total: cancelDebt + mileageDebt,
      refund: unusedSum(rent, now),
      date_start: dealerClock(rent, rent.start),
      date_end: dealerClock(rent, now),
      payedTotal: paidSum(rent),
      payedTariff: { duration: monthsOf(rent) },
      newTariff: { duration: Math.max(1, monthsBetween(rent.start, now)) },
      payedItems: months.map((month) => ({ ...month, ...(early && { finePrice: early }) })),
      ...(cancelDebt && { debt_cancel: { price: cancelDebt } }),
      ...(mileageDebt && {
        debt_mileage: { price: mileageDebt, details: { over_limit: overLimit, price: OVER_LIMIT_PRICE } },
      }),
    },
  };
}

/** The same for a rent by the day: fuel, kilometres and hours are reckoned apart. */
export function dailySettlement(world: World, rent: Rent) {
  const now = Math.max(world.now(), rent.start);
  const { mileage, mileageAtStart, fuel, fuelAtStart } = reportOf(world, rent);
  const gasoline = { start: litresIn(fuelAtStart), end: litresIn(fuel) };
  const overLimit = Math.max(0, mileage - mileageAtStart - paidMileage(rent));
  const hoursLate = hoursAfter(rent.paidUntil, now);
  const daysLeft = Math.max(0, Math.floor((rent.paidUntil - now) / DAY));
  const debts = {
    mileage: overLimit * OVER_LIMIT_PRICE,
    gasoline: Math.max(0, gasoline.start - gasoline.end) * LITRE_PRICE,
    days: hoursLate * LATE_HOUR_PRICE,
  };
  const refund = Math.round(daysLeft * rent.price);
  return {
    session_id: rent.id,
    date_start: dealerClock(rent, rent.start),
    date_end: dealerClock(rent, now),
    total_price: debts.mileage + debts.gasoline + debts.days,
    total_refund: refund,
    payed: { mileage: paidMileage(rent) },
    mileage: { start: mileageAtStart, end: mileage, debt: debts.mileage, refund: 0 },
    gasoline: { ...gasoline, debt: debts.gasoline, refund: 0 },
    days: {
      end_payed: dealerClock(rent, rent.paidUntil),
      end: dealerClock(rent, now),
      debt: debts.days,
      refund,
    },
  };
}
