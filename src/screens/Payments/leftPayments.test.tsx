/*
 * Checks whether a customer who leaves a payment and presses "Pay" again gets the same gateway
 * order or a new one. A Road names a customer and the requests that lead to an order; an Event is
 * what happens between two presses. Each test signs in afresh, orders, runs the event, orders
 * again and compares the form addresses. The store carries state from the first order to the
 * second, so it is signed out before every test begins.
 */
import { render, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Answer } from '@/api/answers';
import { getModelList } from '@/api/dealerships';
import { getActiveDrivings } from '@/api/driving';
import { getFines } from '@/api/fines';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { createCountryRent, getCountryRentOptions } from '@/api/orders';
import {
  checkCurrentDebt,
  endSessionPayment,
  makeDebtOrder,
  makePayUcs,
  makeRegularOrder,
} from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { getProlongateInfo, prolongateSessionCountry } from '@/api/prolongation';
import { endSessionDebt } from '@/api/rentEnd';
import { signIn } from '@/api/testing/signIn';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { connect } from '@/shell/connect';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { stateRestored } from '@/store/persistence/restoreState';
import { setAwaitedPayment, setRentIsWait } from '@/store/profile/profileSlice';
import { persistStore, store } from '@/store/store';

import { goTo } from './testing/gateway';

/**
 * Unwraps an answer or throws with its content, so a failed preparation is reported where it
 * happens and not as a wrong comparison later.
 */
async function good<Given>(call: Promise<Given>) {
  const answer = await call;
  if (!isGoodAnswer(answer)) throw new Error(`No good answer: ${JSON.stringify(answer)}`);
  return answer;
}

/** What a customer of the stand-in's row asks for who presses "Pay". */
type Road = [row: string, order: () => Promise<Answer<UCSResult>>];
const findCar = async () => (await good(getActiveDrivings()))[0].vehicle_id;
/**
 * In seconds, the unit that the rent's start and end are given in.
 */
const day = 86_400;

const rent: Road = [
  '01',
  async () => {
    // The first midnight UTC at least five days ahead. If today is day 20000.3 since the epoch,
    // adding 5 gives 20005.3, rounded up to 20006 and multiplied by 86,400.
    const start = Math.ceil(Date.now() / 1000 / day + 5) * day;
    const { models, dealerships } = await good(getModelList(start, start + 3 * day, 'moscow'));
    const model = models.find(({ count }) => count > 0)!.enum;
    // The dealership must have the chosen model; a count of 0 is passed over like an absent one.
    const dealer = dealerships.find(({ model_count }) => model_count?.[model])!.enum;
    const { vehicle } = await good(getCountryRentOptions(model, dealer, start, start + 3 * day));
    // Not awaited here: the promise goes to good() below, which waits for it and checks it.
    const order = createCountryRent(vehicle.last_id, start, start + 3 * day, [], null, null, null);
    return makePayUcs((await good(order)).order_id!);
  },
];
/**
 * The fines are requested anew on each press, so both presses reach the same fine as long as the
 * first in the list stays the same.
 */
const fine: Road = ['14', async () => makeDebtOrder((await good(getFines()))[0]._id)];
const month: Road = [
  '23',
  async () => makeRegularOrder((await good(checkCurrentDebt(await findCar()))).regular!.debt_id),
];
const days: Road = [
  '29',
  async () => {
    // The car is looked up first because both the options and the order depend on it; the first
    // option on offer is taken.
    const car = await findCar();
    return prolongateSessionCountry(car, (await good(getProlongateInfo(car))).countryItems[0].dts);
  },
];
/**
 * Serves two cases that differ in the customer signed in, not in the requests made.
 */
const payBill = async () => endSessionPayment((await good(endSessionDebt()))[0].session_id);
const bill: Road = ['31', payBill];
const cancellation: Road = ['32', payBill];

/** What becomes of the order before the next press. */
type Event = (order: UCSResult) => unknown;
const nothing: Event = () => undefined;
const WithStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Builds an event that opens the gateway page and sends it to one of the order's addresses, with
 * an HTTP status if given.
 */
const showPage =
  (getAddress: (order: UCSResult) => string, status?: number): Event =>
  async (order) => {
    // One spy for both outcomes: the event has to wait until the page has finished, whichever way.
    // The expected result of the second order tells them apart.
    const onEnd = jest.fn();
    render(<GatewayPage order={order} onPaid={onEnd} onRefused={onEnd} />, { wrapper: WithStore });
    await goTo(getAddress(order), status);
    await waitFor(() => expect(onEnd).toHaveBeenCalled(), { timeout: 3000 });
  };
const waitMinutes =
  (minutes: number): Event =>
  () => {
    // Computed before the clock is replaced and then fixed, so time stands still for the rest of
    // the test. For 21 minutes it lies 1,260,000 ms ahead.
    const now = Date.now() + minutes * 60_000;
    jest.spyOn(Date, 'now').mockImplementation(() => now);
  };
const signOut = () => store.dispatch(logoutAndClearStore());
const restart: Event = async () => {
  await Promise.resolve(); // the store writes what has changed
  // Read before the sign-out, so that it holds the signed-in customer's state, which is then put
  // back as after a start of the app.
  const stored = JSON.parse(localStorage.getItem('persistedData')!);
  signOut();
  store.dispatch(stateRestored(stored));
};
/**
 * Makes the store await a payment for a different order. The left rent then needs a new order,
 * while a left fine keeps its own.
 */
const getAnotherRent: Event = () => {
  const order = { orderId: 'another', vehicleID: 7, typeOrder: 'country' };
  store.dispatch(setAwaitedPayment({ order, rentsBefore: [], time: Date.now() }));
  store.dispatch(setRentIsWait());
};

async function begin(row: string) {
  // A restore that finished later could overwrite the state that the test is about to build.
  await waitFor(() => expect(persistStore.isRestored()).toBe(true));
  signOut();
  connect();
  await signIn(`+790000000${row}`);
}

// Gives back the real clock after waitMinutes; otherwise the next test would run at a frozen time.
afterEach(() => jest.restoreAllMocks());

// The last column is what the second press must yield. The rows for 19 and 21 minutes enclose the
// age up to which an order is used again.
test.each<[string, Road, Event, 'same' | 'new']>([
  ['the first payment of a rent', rent, nothing, 'same'],
  ['a fine', fine, nothing, 'same'],
  ['the next month', month, nothing, 'same'],
  ['further days', days, nothing, 'same'],
  ['an end bill', bill, nothing, 'same'],
  ['the fine of a cancellation', cancellation, nothing, 'same'],
  ['a rent, after a restart', rent, restart, 'same'],
  ['a rent that the gateway has taken the money for', rent, showPage((order) => order.url_succes), 'same'],
  ['a rent, after the car has come', rent, getAnotherRent, 'new'],
  ['a fine, after a car has come', fine, getAnotherRent, 'same'],
  ['a fine, 19 minutes later', fine, waitMinutes(19), 'same'],
  ['a fine, 21 minutes later', fine, waitMinutes(21), 'new'],
  ['a fine, after a refused card', fine, showPage((order) => order.url_error), 'new'],
  ['a fine whose page is gone', fine, showPage((order) => order.formUrl, 404), 'new'],
  ['a fine, after a sign-out', fine, signOut, 'new'],
])('who has left a payment and pays again: %s', async (_case, [row, order], event, expected) => {
  await begin(row);
  // The same function is called before and after the event, so the event is what makes the
  // difference.
  const left = await good(order());
  await event(left);
  const { formUrl } = await good(order());
  expect(formUrl === left.formUrl ? 'same' : 'new').toBe(expected);
});

test('two presses that are answered late lead to one order', async () => {
  const [row, order] = fine;
  await begin(row);
  // Both calls are under way before either is answered, so the second can't simply find a finished
  // order from the first.
  const [first, second] = await Promise.all([good(order()), good(order())]);
  expect(second.formUrl).toBe(first.formUrl);
});
