/*
 * Plays the first payment of an order against faked services, up to the rent that confirms it or
 * the reason why there is none. openPayment opens the screen above two others and answers the
 * looks at the customer's rents from a list, while goTo moves the gateway's page on. The clock is
 * faked too, so repeated looks happen only as far as wait advances it. Results are read from the
 * open routes, the shared store and the requests sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { ActiveDriving } from '@/api/driving';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import type { RouteParams } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setDontShowPaymentDisclaimerAnymore } from '@/store/appState/appStateSlice';
import { login } from '@/store/auth/authSlice';
import { setOrderID } from '@/store/order/orderSlice';
import {
  setAwaitedPayment,
  setOpenOrders,
  setRentIsGoing,
  setRentIsWait,
  setVehicleID,
} from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

import { goTo, order } from '../testing/gateway';

const CAR = 20_001;
/** Offered, but somebody else was quicker. */
const SOLD = 20_002;
const ANOTHER = 20_003;
/**
 * By default a running rent of car 1, which is none of the ordered cars. Fields in given win over
 * these defaults.
 */
const rent = (session_id: string, given = {}) => ({
  session_id,
  vehicle_id: 1,
  type_order: 'freedom',
  status_session: ['STARTED'],
  ...given,
});
const old = rent('old');
/**
 * Its session is new, yet it must not confirm a payment, because the customer is only an
 * additional driver in it.
 */
const foreign = rent('foreign', { isAdditionalDriver: true });
const booked = rent('booked', { vehicle_id: CAR, status_session: ['CREATED'] });
/**
 * Same session as old, so only the added status tells that it was prolonged.
 */
const prolonged = rent('old', { status_session: ['STARTED', 'WAIT_HALF_SESSION_START'] });
/**
 * Carries the status of a prolongation under a session id of its own.
 */
const next = rent('next', { status_session: ['WAIT_HALF_SESSION_START'] });

/** Second by second, so that every page can start its own timers in time. */
async function wait(seconds: number) {
  // Takes whole seconds only: a fraction would step past 0 and the loop would never end.
  for (let left = seconds; left; left--) await act(() => jest.advanceTimersByTimeAsync(1000));
}
/**
 * The order that most tests pay. Its typeOrder equals that of the default rent, so a test must
 * override it to get a mismatch.
 */
const wanted = { orderId: 'order', vehicleID: CAR, typeOrder: 'freedom', model: 'Dorna' };
const getDialog = () => screen.queryByText('Payment is made successfully');

/** Each look at the customer's rents gives the next of these answers, the last one from then on. */
async function openPayment(
  rents: unknown[],
  params: Partial<RouteParams['Payment']> = {},
  answer: unknown = order,
) {
  // Works on a copy, since shift would otherwise empty the arrays of the test tables.
  const left = [...rents];
  // The store starts with a going rent and an order id, so that a test can see both change when
  // the payment is confirmed.
  const { sent } = await renderScreen('RentFreedomOptions', {
    actions: [
      login({ accessToken: 'token' }),
      setDontShowPaymentDisclaimerAnymore(),
      setOrderID('order'),
      setRentIsGoing(),
    ],
    answers: {
      'payment/payUcs': answer,
      'driving/getWaiting': ({ vehicle_id }: { vehicle_id: number }) =>
        vehicle_id === SOLD ? refusal(409, 'session_not_found') : { vehicle: { last_id: vehicle_id } },
      'driving/getActiveDrivings': () => {
        // The first entry stands for the rents held before paying. With [[old], [old, booked]] the
        // first look gives [old], and every later one [old, booked].
        const given = left.length > 1 ? left.shift() : left[0];
        // A function is called at each look, so a test can lose the connection or change the rents
        // halfway.
        return typeof given === 'function' ? given() : given;
      },
    },
  });
  // Leaves RentFreedomOptions and RentContract below the payment, which shows how far back each
  // way out leads.
  act(() => {
    NavigationService.navigate('RentContract');
    NavigationService.navigate('Payment', { ...wanted, ...params });
  });
  // Filters at the time of the call, so requests sent after openPayment has returned are counted
  // too.
  return (name: string) => sent.filter(({ method }) => method === name).length;
}

beforeEach(() => {
  jest.useFakeTimers();
  hideScreens(['Payment']);
  // The list is shared by all tests, and the first one compares its events exactly.
  browserPhone.events.length = 0;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a payment is a success once the service has made a rent of it, and only once', async () => {
  // One look before the payment, then three that confirm nothing: an unchanged list, a lost
  // connection and a refusal. None of them may end the waiting.
  const rents = [[old], [old], loseConnection, refusal(500, 'Broken'), [old, booked]];
  const count = await openPayment(rents, { price: 46_900 });
  await goTo(order.formUrl);
  await goTo(order.url_succes);
  // A second success page must not start anything twice; the exact event list and the single
  // payUcs request below prove it.
  await goTo(`${order.url_succes}?again`);
  await wait(2);
  expect(getDialog()).toBeNull();
  expect(store.getState().order.orderID).toBe('order');

  // Looks come every two seconds, so ten are enough to get past the failures to the last answer.
  await wait(10);
  expect(getDialog()).toBeTruthy();
  expect(screen.getByText('46 900 ₽')).toBeTruthy();
  const questions = count('driving/getActiveDrivings');
  // Thirty more seconds without a question show that the looking stops once the rent is found.
  await wait(30);
  expect(count('driving/getActiveDrivings')).toBe(questions);
  expect(count('payment/payUcs')).toBe(1);
  expect(browserPhone.events.filter(({ name }) => /Freedom/.test(name))).toEqual([
    { name: 'Freedom success', values: { model: 'Dorna' } },
    { name: 'Freedom purchased', values: { model: 'Dorna' } },
  ]);
  const { order: left, profile } = store.getState();
  expect(left.orderID).toBeNull();
  expect(profile).toMatchObject({ vehicleID: CAR, isRentWait: true, isRentGoing: false });

  await press('All clear');
  expect(getOpenRoutes()).toEqual(['RentStart']);
});

// A row without a route must not be confirmed. Otherwise the route tells the kinds of rent apart:
// a prolongation goes on to RentGoing, a newly created rent to RentStart.
test.each([
  ['a rent that ran before', [old], {}, undefined],
  ['somebody else’s rent', [old, foreign], {}, undefined],
  ['a prolonged rent of another tariff', [prolonged], { typeOrder: 'vozodered' }, undefined],
  ['a prolonged rent', [prolonged], {}, 'RentGoing'],
  ['a prolongation that is a rent of its own', [old, next], {}, 'RentGoing'],
  ['a new rent in place of the old one', [booked], {}, 'RentStart'],
])('what confirms a payment: %s', async (_case, rents, params, route) => {
  await openPayment([[old], rents], params);
  await goTo(order.url_succes);
  await wait(10);
  expect(Boolean(getDialog())).toBe(Boolean(route));
  if (!route) return;
  await press('All clear');
  expect(getOpenRoutes()).toEqual([route]);
  expect(store.getState().profile.isRentGoing).toBe(route === 'RentGoing');
});

test('the ordered car’s own rent confirms the payment, also when it was prolonged before', async () => {
  // The only answer serves both before and after the payment. The rent therefore doesn't change at
  // all, and still has to count because its car is the ordered one.
  await openPayment([[{ ...prolonged, vehicle_id: CAR }]]);
  await goTo(order.url_succes);
  await wait(10);
  await press('All clear');
  expect(getOpenRoutes()).toEqual(['RentGoing']);
});

test('another car’s rent that was prolonged before doesn’t hide that the ordered one is now', async () => {
  const ordered = rent('ordered', { vehicle_id: CAR });
  const other = { ...prolonged, session_id: 'other' };
  // The other car's rent is prolonged in both answers and the ordered one only in the second, so
  // that change alone has to be noticed.
  await openPayment([
    [ordered, other],
    [{ ...prolonged, session_id: 'ordered', vehicle_id: CAR }, other],
  ]);
  await goTo(order.url_succes);
  await wait(10);
  await press('All clear');
  expect(getOpenRoutes()).toEqual(['RentGoing']);
});

test('another car’s rent that was prolonged before the payment says nothing of the new one', async () => {
  // Replaced below while the screen is waiting; the function passed on reads the variable anew at
  // each look.
  let rents = [prolonged];
  await openPayment([() => rents]);
  await goTo(order.url_succes);
  await wait(10);
  expect(getDialog()).toBeNull();
  rents = [prolonged, booked];
  await wait(5);
  await press('All clear');
  expect(getOpenRoutes()).toEqual(['RentStart']);
});

test('an order that became another car than was offered is paid too, and that car is in hand', async () => {
  // The fake refuses SOLD in getWaiting, and the rent that comes has CAR instead. The store must
  // follow the rent, not the order.
  await openPayment([[old], [old, booked]], { vehicleID: SOLD });
  await goTo(order.url_succes);
  await wait(10);
  expect(getDialog()).toBeTruthy();
  expect(store.getState().profile.vehicleID).toBe(CAR);
});

test('who leaves a payment that is not confirmed yet doesn’t return to the order', async () => {
  const count = await openPayment([[old]]);
  await goTo(order.url_succes);
  // The words appear two seconds after the waiting begins, so they are there by now.
  await wait(5);
  expect(screen.getByText('Your payment went through')).toBeTruthy();
  fireEvent.keyUp(window, { key: 'Escape' });
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer']));
  // The payment stays in doubt after leaving, which lets a later visit look for its rent. The
  // order itself is let go.
  expect(store.getState().profile.awaitedPayment).toBeTruthy();
  expect(store.getState().order.orderID).toBeNull();

  const questions = count('driving/getActiveDrivings');
  // Five times the interval between two looks, so a timer left running would show up in the count.
  await wait(10);
  expect(count('driving/getActiveDrivings')).toBe(questions);
});

test.each([
  ['paid, though the gateway has not said so yet', [old, booked], CAR, ['RentStart']],
  ['paid, and has become another car than was offered', [old, booked], SOLD, ['RentStart']],
  ['not paid', [old], CAR, ['RentFreedomOptions']],
])('who leaves the form finds out that it is %s', async (_case, rents, vehicleID, routes) => {
  await openPayment([[old], rents], { vehicleID });
  await goTo(order.formUrl);
  fireEvent.keyUp(window, { key: 'Escape' });
  await wait(10); // whoever reads that it is paid may take their time
  // Only a found rent opens the dialog. Without one the customer is already back at the order, and
  // there is nothing to press.
  const isFound = Boolean(getDialog());
  if (isFound) await press('All clear');
  expect(getOpenRoutes()).toEqual(routes);
  expect(store.getState().profile.awaitedPayment === null).toBe(isFound); // the bank may be slower than the customer
});

test('who presses again after the bank has taken the money finds the rent, and no second payment', async () => {
  let rents = [old];
  const count = await openPayment([() => rents]);
  await goTo(order.formUrl);
  fireEvent.keyUp(window, { key: 'Escape' });
  await wait(1);
  // The rent turns up only after the customer has left, so it is the second visit that must find
  // it before asking for another form.
  rents = [old, booked];
  act(() => NavigationService.navigate('Payment', wanted));
  await wait(1);
  expect(getDialog()).toBeTruthy();
  expect(count('payment/payUcs')).toBe(1);
});

test('who confirms the payment in another application finds it paid, whatever the page says', async () => {
  // No success page is opened in this test; the rent in the third answer is the only sign of the
  // payment.
  await openPayment([[old], [old], [old, booked]]);
  await goTo(order.formUrl);
  act(() => browserPhone.foreground.send('background'));
  expect(store.getState().profile.awaitedPayment).toBeTruthy(); // the phone may end the application now
  act(() => browserPhone.foreground.send('active'));
  await wait(5);
  expect(getDialog()).toBeTruthy();
  act(() => browserPhone.foreground.send('background'));
  expect(store.getState().profile.awaitedPayment).toBeNull(); // nothing is in doubt any more
});

test('a refused payment can be repeated, or leads back to the order', async () => {
  const count = await openPayment([[old]]);
  await goTo(order.url_error);
  await press('Repeat the payment');
  await goTo(order.url_error);
  // Repeating asks the service for a new order instead of opening the refused one again.
  expect(count('payment/payUcs')).toBe(2);
  await press('Try later');
  expect(getOpenRoutes()).toEqual(['RentFreedomOptions']);
  expect(store.getState().order.orderID).toBe('order');
});

// The same NOT_FOUND means a missing e-mail with code 400 and a closed order with code 500, so the
// code and the message have to be read together.
test.each([
  ['debts', [old], { code: 402, message: 'Debts' }, /unpaid bills/, 'OK', 'RentContract'],
  ['no e-mail', [old], { code: 400, message: 'NOT_FOUND' }, 'Error in email', 'Profile', 'Profile'],
  ['no such order', [old], { code: 500, message: 'NOT_FOUND' }, 'Time is up', 'OK', 'HomeDrawer'],
])('without a form the customer learns why: %s', async (_case, rents, answer, words, button, route) => {
  await openPayment([rents], {}, answer);
  expect(await screen.findByText(words)).toBeTruthy();
  await press(button);
  // Only the topmost route is compared, as the ways out differ in how much they leave below it.
  expect(getOpenRoutes()?.at(-1)).toBe(route);
});

// PaymentRefusal compares order ids alone. In the second row they are equal, so 'Time is up' can
// appear only if the store has dropped the awaited payment when the new car's rent was set.
test.each([
  ['may have been paid, also for who looks at another booking', {}, old, /If you have paid, don't pay again/],
  [
    'has run out for who has seen the paid rent, whichever car it got',
    { vehicleID: SOLD },
    booked,
    'Time is up',
  ],
  ['has run out, whatever another one was left with', { orderId: 'of last week' }, old, 'Time is up'],
])('an order that was left and is closed now %s', async (_case, left, { vehicle_id }, words) => {
  await openPayment([[old]], {}, { code: 500, message: 'NOT_FOUND' });
  const rentsBefore = [old] as ActiveDriving[];
  act(() => {
    store.dispatch(setAwaitedPayment({ order: { ...wanted, ...left }, rentsBefore, time: Date.now() }));
    store.dispatch(setVehicleID(vehicle_id));
    store.dispatch(setRentIsWait());
  });
  expect(await screen.findByText(words)).toBeTruthy();
});

// In the last row the order is fine, but the look before the payment fails. Without the earlier
// rents a new one couldn't be told apart, so no form may open.
test.each([
  ['the service is broken', [[old]], refusal(500, 'Broken')],
  ['the order has no page', [[old]], { surprise: true }],
  ['nobody could confirm it', [loseConnection], order],
])('no payment begins when %s', async (_case, rents, answer) => {
  await openPayment(rents, {}, answer);
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe('RentContract'));
});

test('no changed order is paid before the earlier payment is looked for, unless the customer insists', async () => {
  let rents = [old];
  // The function lets the rent appear later, between the second and the third visit.
  const count = await openPayment([() => rents]);
  await goTo(order.formUrl);
  fireEvent.keyUp(window, { key: 'Escape' });
  await wait(1);

  const payForChange = () =>
    act(() => NavigationService.navigate('Payment', { ...wanted, orderId: 'changed' }));
  payForChange();
  await wait(1);
  expect(screen.getByText('You may have paid already')).toBeTruthy();
  expect(count('payment/payUcs')).toBe(1);
  await press('Pay anyway');
  // The refusal belongs to the changed order, so the first payment must stay in doubt.
  await goTo(order.url_error); // that says nothing of the earlier payment
  await press('Try later');

  rents = [old, booked];
  payForChange();
  await wait(1);
  expect(getDialog()).toBeTruthy();
  // Still the first form and the one the customer insisted on: the third visit finds the rent
  // without asking for a form.
  expect(count('payment/payUcs')).toBe(2);
});

async function leaveForm() {
  await goTo(order.formUrl);
  fireEvent.keyUp(window, { key: 'Escape' });
  await wait(1);
}
async function payForAnother() {
  const another = { ...wanted, orderId: 'another', vehicleID: ANOTHER, price: 50_100 };
  act(() => NavigationService.navigate('Payment', another));
  await wait(1);
}
async function pay() {
  await goTo(order.url_succes);
  await wait(5);
}

// The steps in before run while no new rent exists, and then is the step after which it must be
// found. The last column counts the sums shown: none for the first car, one when the rent has the
// car of the second order.
test.each([
  ['leaves the second form', [], leaveForm, CAR, 0],
  ['has left the second form, and opens it again', [leaveForm], payForAnother, CAR, 0],
  ['has paid by the second form', [], pay, CAR, 0],
  ['has paid by the second form, and gets the car of that order', [], pay, ANOTHER, 1],
])('with two payments in doubt, who %s reads of the first car', async (_case, before, then, car, sums) => {
  let rents = [old];
  await openPayment([() => rents], { price: 46_900 });
  // The same object is looked up again at the end. As includes compares by reference, the store
  // has to keep it and not a copy.
  const openOrder = { id: 'order', call: '[]', answer: { order_id: 'order' }, time: Date.now() };
  act(() => void store.dispatch(setOpenOrders([openOrder])));
  await leaveForm();
  await payForAnother();
  await press('Pay anyway');
  // One after another, since each step relies on the screen that the former one has left.
  for (const step of before) await step();

  rents = [old, rent('new', { vehicle_id: car })];
  await then();
  expect(getDialog()).toBeTruthy();
  expect(screen.queryAllByText(/₽/)).toHaveLength(sums);
  await press('All clear');
  expect(getOpenRoutes()).toEqual(['RentStart']);
  const { profile } = store.getState();
  expect(profile).toMatchObject({ vehicleID: car, awaitedPayment: null });
  // Whoever is sure to have the second order's car may come back to the first one, and pays for it once.
  expect(profile.openOrders.includes(openOrder)).toBe(sums > 0);
});
