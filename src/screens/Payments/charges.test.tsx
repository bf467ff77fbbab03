/*
 * Renders the payment screens with prepared answers and checks what the customer reads, which
 * buttons they get and which routes are open. Answers are keyed by request path and may be a
 * value, a refusal or a function, which lets a test change its reply between requests. Store
 * actions passed along with them set the car in hand.
 */
import { act, screen, waitFor } from '@testing-library/react';

import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

import type { FineListItem } from './mergeFinesAndRecalculations';
import { order } from './testing/gateway';

/**
 * A fine that is due; the given fields come last and replace the defaults. The cast lets a test
 * leave out fields that it doesn't need.
 */
const charge = (given: object) =>
  ({
    _id: 'a',
    status: 'WAIT',
    price: 1200,
    date_create: '2026-03-09',
    date_debt: '2026-03-09',
    ...given,
  }) as FineListItem;
/**
 * The list needs both fines and debts, so tests about fines alone still have to answer this
 * request.
 */
const noDebts = { 'fines/getDebts': { debts: [] } };

beforeEach(() =>
  hideScreens(['PaymentCenter', 'FineList', 'FineDetails', 'RecalculationDetails', 'PaymentSchedule']),
);
afterEach(() => jest.restoreAllMocks());

// The fines come back empty and the debts fail. Taken alone, the first answer would look like a
// clean slate, so the error has to show in place of the empty text.
test('nobody is told that nothing is due when half of the answer is missing', async () => {
  await renderScreen('FineList', {
    answers: { 'fines/getFines': [], 'fines/getDebts': refusal(500, 'Broken') },
  });
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  expect(screen.queryByText('You have no fines and recalculations')).toBeNull();
});

test('after a payment the old list is gone, also when the new one cannot be had', async () => {
  // Each request takes the next answer: first a fine that is due, then a failure.
  const answers = [[charge({})], refusal(500, 'Broken')];
  await renderScreen('FineList', { answers: { 'fines/getFines': () => answers.shift(), ...noDebts } });
  await screen.findByRole('button', { name: 'Pay' });
  // The list is open already; the new param is what tells it that something was paid.
  act(() => NavigationService.navigate('FineList', { needsUpdate: true }));
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  // A Pay button left over from the old list would invite the customer to pay a second time.
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();
});

test('an order that comes after the customer has gone on opens nothing', async () => {
  // Keeps the resolver of the pending request, so that the test chooses when the order arrives.
  let answer: ((given: unknown) => void) | undefined;
  await renderScreen('FineList', {
    answers: {
      'fines/getFines': [charge({})],
      ...noDebts,
      'payment/debtPayment': () => new Promise((resolve) => (answer = resolve)),
    },
  });
  await press('Pay');
  // Without this wait the optional call below could run before there is a resolver, do nothing and
  // let the test pass without an order.
  await waitFor(() => expect(answer).toBeDefined());
  act(() => NavigationService.navigate('PaymentCenter'));
  await act(async () => answer?.(order));
  // The late order has added no payment route on top of PaymentCenter.
  expect(getOpenRoutes()).toEqual(['FineList', 'PaymentCenter']);
});

// A 409 from the order request has to end in words about an earlier payment, not just in a
// failure.
test('who tries to pay a fine once more learns that it may be paid already', async () => {
  await renderScreen('FineList', {
    answers: { 'fines/getFines': [charge({})], ...noDebts, 'payment/debtPayment': refusal(409, 'Paid') },
  });
  await press('Pay');
  expect(await screen.findByText(/may have been paid already/)).toBeTruthy();
});

// The route still carries the fine as WAIT while the service lists the same id as PAYED; the
// service has to win.
test('details opened from an old list show that the fine is paid by now', async () => {
  await renderScreen('FineDetails', {
    params: { fineDetails: charge({}) },
    answers: { 'fines/getFines': [charge({ status: 'PAYED' })], ...noDebts },
  });
  expect(await screen.findByText('The fine is paid')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();
});

test('a recalculation shows only what it is made of', async () => {
  // The mileage debt of 0 drops that block's cost row but leaves its rate, and the count of 0
  // drops the days altogether. What remains is a single cost, the 700 for fuel.
  const details = {
    mileage: { mileage_limit: 3000, over_limit: 120, price: 12, debt: 0 },
    days: { count: 0, debt: 0 },
    gasoline: { start: 40, end: 30, fuelSpent: 10, price: 70, debt: 700 },
  };
  await renderScreen('RecalculationDetails', {
    params: { recalculationDetails: charge({ debtType: 'DEBT_END_COUNTRY', details }) },
  });
  expect(await screen.findByText('12 ₽/km')).toBeTruthy();
  expect(screen.getAllByText('Cost')).toHaveLength(1);
  expect(screen.getByText('700 ₽')).toBeTruthy();
  expect(screen.queryByText('Additional days')).toBeNull();
});

// The schedule holds a paid bonus month, a month with a debt id that waits, and a later one
// without an id. The order request is answered with code 402, after which a message has to appear
// and the schedule has to stay the open route.
test('a month whose payment is on its way is not paid again', async () => {
  const month = { date_start: '01.03.2026', date_end: '01.04.2026', price: '1000.00' };
  await renderScreen('PaymentSchedule', {
    actions: [setVehicleID(7)],
    answers: {
      'driving/getActiveDrivings': [{ vehicle_id: 7 }],
      'paymentSchedule/getForMobile': [
        { ...month, status: 'PAYED', promotionType: 'DAYS' },
        { ...month, status: 'WAIT', debt_id: 5 },
        { ...month, status: 'WAIT' },
      ],
      'payment/regularPayment': { code: 402, message: 'In process' },
    },
  });
  expect(await screen.findByText('Bonus. Does not require payment.')).toBeTruthy();
  expect(screen.getByText('Pay till 01.03.2026')).toBeTruthy();
  await press('Pay');
  expect(await screen.findByText('Payment is being processed')).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['PaymentSchedule']);
});

// Each row gives the car in hand before and after loading. The customer's own rent is for car 7,
// and car 8 is one they drive as an additional driver.
test.each([
  ['has just signed in', '', 7],
  ['drives somebody else’s car', 8, 8],
  ['has a car in hand whose rent has ended elsewhere', 9, 9],
] as const)('who %s sees what is due for their own rent', async (_case, before, after) => {
  // A payment comes back for car 7 alone, so a Pay button proves that the schedule of 7 was asked
  // for. With 8 in hand, no own rent matches and the first own one, 7, is taken instead.
  await renderScreen('PaymentSchedule', {
    actions: [setVehicleID(before)],
    answers: {
      'driving/getActiveDrivings': [{ vehicle_id: 8, isAdditionalDriver: true }, { vehicle_id: 7 }],
      'paymentSchedule/getForMobile': ({ vehicle_id }: { vehicle_id: number }) =>
        vehicle_id === 7
          ? [{ date_start: '01.03.2026', date_end: '01.04.2026', price: 1000, debt_id: 5 }]
          : [],
    },
  });
  expect(await screen.findByRole('button', { name: 'Pay' })).toBeTruthy();
  // Loading fills an empty hand with 7 but leaves 8 and 9 as they are, although the payments shown
  // belong to 7.
  expect(store.getState().profile.vehicleID).toBe(after);
});

// The empty schedule here is a valid answer, yet without the rents it can't be told whose car it
// concerns, so the failure has to prevail.
test('without the rents, an empty list doesn’t say that nothing is due: the car may be somebody else’s', async () => {
  await renderScreen('PaymentSchedule', {
    actions: [setVehicleID(8)],
    answers: { 'driving/getActiveDrivings': refusal(500, 'Broken'), 'paymentSchedule/getForMobile': [] },
  });
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  expect(screen.queryByText('No payments at the moment')).toBeNull();
});

// Fine and month are changed in place and answered through functions, so a later request sees the
// new status.
test('a red dot goes with what was due, whichever way the customer comes back', async () => {
  const fines = [charge({})];
  const month = { date_start: '01.03.2026', date_end: '01.04.2026', price: 1000, status: 'WAIT', debt_id: 5 };
  await renderScreen('PaymentCenter', {
    actions: [setVehicleID(7)],
    answers: {
      'fines/getFines': () => fines,
      'fines/getSuspendDebts': { debts: [] },
      'driving/getActiveDrivings': [{ vehicle_id: 7 }],
      'paymentSchedule/getForMobile': () => [month],
      ...noDebts,
    },
  });
  const countDots = () => screen.queryAllByRole('img', { name: 'Please note' }).length;
  // One dot for the fine and one for the month, both still due.
  await waitFor(() => expect(countDots()).toBe(2));

  await press(/^Fines and recalculations/);
  await screen.findByText('Traffic ticket');
  // Changed once the list is on screen, just before going back: the dot can't rely on what the
  // list loaded on opening.
  fines[0].status = 'PAYED';
  act(() => NavigationService.goBack());
  await waitFor(() => expect(countDots()).toBe(1));

  await press(/^Payment schedule/);
  await screen.findByText(/^01.03.2026 - /);
  // The same for the schedule, so both ways back from PaymentCenter's entries are covered, and the
  // count falls from 1 to 0.
  month.status = 'PAYED';
  act(() => NavigationService.goBack());
  await waitFor(() => expect(countDots()).toBe(0));
});
