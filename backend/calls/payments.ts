/*
 * Answers the calls about money: card orders, bound cards, what is owed and the schedule of a
 * rent. A paying call checks its preconditions first, then hands `openGatewayOrder` a sum and a
 * `pay` callback; the account changes in that callback, not when the order is opened. Time may
 * pass between the two, so some callbacks check again what they are about to change. Debts are
 * told to the application by an id, and the paying calls look them up by the same id.
 */
import type { Debt } from '../world/Account.ts';
import { addMonths, DAY, shownDay } from '../world/dates.ts';
import { hasDebts, isDue } from '../world/debts.ts';
import { startDocumentCheck } from '../world/documentCheck.ts';
import { openGatewayOrder } from '../world/gatewayOrder.ts';
import type { Rent } from '../world/Rent.ts';
import { findOwnRent, isActive, newId } from '../world/rents.ts';
import { isMonthly, lastPayment, monthsOf, paidPeriods, payMonth, refundSum } from '../world/rentTerms.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/** The next month can be paid for this long before the present one ends. */
const PAYABLE_AHEAD = 7 * DAY;

/** Names the next month to be paid for. */
const monthDebt = (rent: Rent) => `month-${rent.id}-${paidPeriods(rent) + 1}`;

/** Companies pay by transfer. */
const isMonthDue = (rent: Rent, now: number) =>
  rent.tariff !== 'freedom_organization' &&
  isMonthly(rent) &&
  rent.paidUntil < rent.end &&
  rent.paidUntil - now < PAYABLE_AHEAD;

/**
 * Builds the list from the rent's terms alone, without any record of single payments. A monthly
 * rent gets one entry for each month, and perhaps one more for free days at the end.
 */
function scheduleOf(rent: Rent, now: number) {
  const item = (start: number, end: number) => ({
    status: 'PAYED',
    description: '',
    date_start: shownDay(start),
    date_end: shownDay(end),
  });
  // All days of a daily rent are one payment.
  if (!isMonthly(rent)) return [{ ...item(rent.start, rent.end), price: refundSum(rent) }];
  // Months are paid in order, so this count is also the index of the first unpaid one. With 1 of 3
  // paid, month 0 is PAYED, months 1 and 2 wait, and month 1 alone can carry a `debt_id`, provided
  // that it is due already. The options are charged once, with month 0.
  const paid = paidPeriods(rent);
  const months = Array.from({ length: monthsOf(rent) }, (_, month) => ({
    ...item(addMonths(rent.start, month), addMonths(rent.start, month + 1)),
    status: month < paid ? 'PAYED' : 'WAIT_PAYMENT',
    price: month ? rent.price : rent.price + rent.optionsSum,
    ...(month === paid && isMonthDue(rent, now) && { debt_id: monthDebt(rent) }),
  }));
  // Days between this date and the end of the rent belong to no paid month, so they are listed at
  // a price of 0. When the two dates meet, there is no such entry.
  const last = lastPayment(rent);
  const bonus = { ...item(last, rent.end), price: 0, promotionType: 'DAYS' };
  return last < rent.end ? [...months, bonus] : months;
}

/** Card payments. Each opens an order at the gateway, whose page tells the outcome. */
export const paymentCalls: Calls = {
  'payment/payUcs': (request: CallRequest<{ order_id: string }>) => {
    const { world, account, params } = request;
    const order = world.rentOrders.get(params.order_id);
    // An unknown order and one of another phone get the same answer. Past this line `order` is
    // known to exist.
    if (order?.phone !== account.phone) return { code: 500, message: 'NOT_FOUND' };
    if (hasDebts(account)) return { code: 402, message: 'There are debts to pay first' };
    if (!account.email) return { code: 400, message: 'The receipt needs an e-mail address' };
    return openGatewayOrder(request, {
      sum: refundSum(order.rent),
      // `delete` gives false when the order has gone already, so a second payment for the same
      // order does not add the rent twice.
      pay: () => world.rentOrders.delete(params.order_id) && account.rents.push(order.rent),
    });
  },

  'payment/bindUcs': (request) => {
    const { world, account } = request;
    return openGatewayOrder(request, {
      sum: 1,
      isCardBinding: true,
      pay: () => {
        // Gives each further card other digits: 4417, then 5528, then 6639. The seventh comes to
        // 11083, of which `slice` keeps 1083. The digits can recur once a card has been removed,
        // so cards are told apart by `bindingId`.
        const lastDigits = String(4417 + 1111 * account.cards.length).slice(-4);
        account.cards.push({ Pan: `220070******${lastDigits}`, bindingId: newId() });
        startDocumentCheck(world, account);
      },
    });
  },

  'payment/removeUserCard': ({ account, params }: CallRequest<{ bindingId: string }>) => {
    const reasons = { debt: hasDebts(account), session: account.rents.some(isActive) };
    // The message is itself JSON, such as {"debt":false,"session":true}, so that both reasons
    // reach the caller at once.
    if (reasons.debt || reasons.session) return { code: 409, message: JSON.stringify(reasons) };
    account.cards = account.cards.filter((card) => card.bindingId !== params.bindingId);
    return done;
  },

  'payment/checkCurrentDebt': ({ world, account, params }: CallRequest<{ vehicle_id: number }>) => {
    const rent = findOwnRent(account, params.vehicle_id);
    const notices = account.debts.filter(isDue).map((debt) => ({
      type: debt.debtType,
      result_price: debt.price,
      debt_id: debt._id,
    }));
    // `regular` is the next month of a monthly rent, `debt` the list of notices. Each is null when
    // there is nothing to pay, and both are null without a rent of this car.
    return {
      regular:
        rent && isMonthDue(rent, world.now())
          ? { type: 'MONTH_PAYMENT', result_price: rent.price, debt_id: monthDebt(rent) }
          : null,
      debt: rent && notices.length ? notices : null,
    };
  },

  'payment/regularPayment': (request: CallRequest<{ debt_id: string }>) => {
    // The id holds the number of the next month, so it goes stale with each payment: after two
    // paid months a rent answers to the id ending in 3, and the one ending in 2 finds nothing.
    const rent = request.account.rents.find((own) => monthDebt(own) === request.params.debt_id);
    if (!rent || !isMonthDue(rent, request.world.now()))
      return { code: 402, message: 'The payment is being processed' };
    return openGatewayOrder(request, {
      sum: rent.price,
      // Another order may have paid for it meanwhile.
      pay: () => monthDebt(rent) === request.params.debt_id && payMonth(rent),
    });
  },

  'payment/debtPayment': (request: CallRequest<{ debt_id: string }>) => {
    const { account, params } = request;
    // Fines and debts are paid through the same call. The spread copies the lists but not their
    // entries, so `pay` below marks the very record that the account holds.
    const debt = [...account.fines, ...account.debts].find(({ _id }) => _id === params.debt_id);
    if (!debt || !isDue(debt)) return { code: 409, message: 'There is nothing to pay' };
    return openGatewayOrder(request, {
      sum: debt.price,
      pay: () => {
        debt.status = 'PAYED';
      },
    });
  },

  'paymentSchedule/getForMobile': ({ world, account, params }: CallRequest<{ vehicle_id: number }>) => {
    const rent = findOwnRent(account, params.vehicle_id);
    return rent ? scheduleOf(rent, world.now()) : [];
  },

  'fines/getFines': ({ account, origin }) =>
    account.fines.map((fine) => ({
      ...fine,
      // The application shows photos of outside hosts only, which it tells by this text.
      savedPhotos: [`${origin}/customer/public/photos/speed-camera.png?source=https://cameras.example`],
    })),

  'fines/getDebts': ({ account }) => ({ debts: account.debts.map(withDebtStatus) }),
  'fines/getSuspendDebts': ({ account }) => ({ debts: account.suspendedDebts.map(withDebtStatus) }),
};

/** The list reads `status`, the check before an order `debtStatus`. */
function withDebtStatus(debt: Debt) {
  // A copy, so the stored debt keeps `status` as its one source and the two fields cannot drift
  // apart.
  return { ...debt, debtStatus: debt.status };
}
