/*
 * Answers the calls that close a rent: where to leave the car, the bill beforehand, the end itself
 * and the payment of what remains. Bills wait in `account.endBills`, from which they go once paid,
 * or at the next `completion/endSession` if their total is 0. Monthly rents can still be asked
 * about after their end, daily ones cannot.
 */
import type { Account } from '../world/Account.ts';
import { endRent } from '../world/endRent.ts';
import { openGatewayOrder } from '../world/gatewayOrder.ts';
import { isActive, ownRent } from '../world/rents.ts';
import { isMonthly } from '../world/rentTerms.ts';
import { dailySettlement, monthlySettlement } from '../world/settlement.ts';
import { done, type CallRequest, type Calls } from './Call.ts';
import { placeOf } from './rents.ts';

type CarParams = { vehicle_id: number };

const alreadyEnded = { code: 400, message: 'The rent has ended' };

/** The latest rent of the car, an ended one included: its bill may be asked for again. */
const lastRent = ({ rents }: Account, carId: number | string) =>
  rents.findLast((rent) => rent.car.id === Number(carId));

export const rentEndCalls: Calls = {
  'completion/getLocation': ({ account, lang, params }: CallRequest<CarParams>) => {
    const rent = ownRent(account, params.vehicle_id);
    return { dealership: placeOf(rent, lang), distance: rent.distance };
  },

  'completion/completionInfo': ({ world, account, params }: CallRequest<CarParams>) => {
    const rent = lastRent(account, params.vehicle_id);
    if (!rent) return alreadyEnded;
    // A settlement already kept with the rent is returned unchanged; without one it is worked out
    // for the present moment.
    if (isMonthly(rent)) return rent.settlement ?? monthlySettlement(world, rent);
    return isActive(rent) ? dailySettlement(world, rent) : alreadyEnded;
  },

  'completion/endSession': ({ world, account, params }: CallRequest<CarParams>) => {
    const rent = lastRent(account, params.vehicle_id);
    // A bill without anything to pay has been read by now.
    account.endBills = account.endBills.filter(({ total_price }) => total_price !== 0);
    // A monthly rent that has ended passes this test and gets its id back, but the next line keeps
    // it from being ended twice.
    if (!rent || (!isActive(rent) && !isMonthly(rent))) return alreadyEnded;
    if (isActive(rent)) endRent(world, account, rent);
    return { session_id: rent.id };
  },

  'completion/getEndSessionDebt': ({ account }) => account.endBills,

  'payment/endSessionPayment': (request: CallRequest<{ session_id: string }>) => {
    const { account, params } = request;
    const bill = account.endBills.find(({ session_id }) => session_id === params.session_id);
    // Without a bill of this id the answer is undefined and no order is opened. `??` lets a fine
    // of 0 stand, where `||` would go on to the total price.
    return (
      bill &&
      openGatewayOrder(request, {
        sum: bill.debt_cancel?.fine ?? bill.total_price ?? 0,
        pay: () => {
          // Takes out this one bill by identity and leaves the others to be paid.
          account.endBills = account.endBills.filter((other) => other !== bill);
        },
      })
    );
  },

  'completion/submitReview': () => done,
};
