import type { Account } from './Account.ts';
import type { Rent } from './Rent.ts';
import { isMonthly, refundSum } from './rentTerms.ts';
import { dailySettlement, monthlySettlement } from './settlement.ts';
import type { World } from './World.ts';

/** Ends a running rent. What is owed waits as a bill; `forced` marks an end by the service. */
export function endRent(world: World, account: Account, rent: Rent, forced = false) {
  if (isMonthly(rent)) {
    const { normal, untimely } = monthlySettlement(world, rent);
    const { total, ...bill } = untimely;
    rent.statuses = [normal ? 'END_SESSION' : 'END_SESSION_EARLY'];
    rent.settlement = { normal: true, untimely };
    if (total) account.endBills.push({ type: 'END_FREEDOM', total_price: total, forced, ...bill });
  } else {
    const bill = dailySettlement(world, rent);
    rent.statuses = ['END_SESSION'];
    if (bill.total_price) account.endBills.push({ type: 'END_COUNTRY', forced, ...bill });
  }
  rent.end = Math.max(rent.start, world.now());
  account.banners = account.banners.filter(({ bannerType }) => bannerType !== 'prolongation');
}

/** A car that is driven or given up is not the customer's next one any more. */
export function releaseNextCar(account: Account, { car }: Rent) {
  if (account.preBooked?.car === car) account.preBooked = undefined;
}

/** Gives up a booked car. A fine waits as a bill. */
export function cancelRent(account: Account, rent: Rent) {
  const { id, cancelFine: fine } = rent;
  rent.statuses = ['CANCEL'];
  releaseNextCar(account, rent);
  if (fine)
    account.endBills.push({
      type: 'DEBT_CANCEL_RENT',
      session_id: id,
      debt_cancel: { vehicle_price: refundSum(rent), fine },
    });
}
