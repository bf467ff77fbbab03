/*
 * Checks how a rent is ended and its bill paid, on the monthly and the daily bill screens. Each
 * test scripts the answers of the service by method name, presses the buttons a customer would,
 * and then reads the words, the top route or the requests sent. The main concern is that a rent
 * ends at most once and that no other rent ends in its place. Answers given as functions are
 * worked out at each request, which lets a test change what the service says halfway.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

/**
 * Puts car 7 and the session 'rent' in hand; the tests tell this rent from others by these two
 * values.
 */
const actions = [login({ accessToken: 'token' }), setVehicleID(7), setSessionID('rent')];
const order = { formUrl: 'https://pay.test', orderId: 1, url_succes: 'yes', url_error: 'no', timeout: 1 };
const ended = { session_id: 'rent' };
const unpaid = [{ type: 'END_FREEDOM', session_id: 'rent', total_price: 1500 }];

/**
 * The total decides the main button: 1500 brings up 'Pay', 0 brings up 'Finish the subscription'.
 */
const monthly = (total: number) => ({
  untimely: {
    session_id: 'rent',
    total,
    date_start: '2026-03-01T09:00:00Z',
    date_end: '2026-03-20T09:00:00Z',
  },
});
const daily = { session_id: 'rent', date_start: '2026-03-01', date_end: '2026-03-02', total_price: 0 };

const getRoute = () => NavigationService.getState()?.routes.at(-1)?.name;
/**
 * Presses twice on purpose, so each test that uses it also checks that a quick second press
 * changes nothing.
 */
const press = async (name: string) => userEvent.dblClick(await screen.findByRole('button', { name }));

/**
 * The given answers are spread last, so a test can replace the bill of 1500. The result counts the
 * requests of a method up to the moment it is called.
 */
async function openMonthly(answers: Record<string, unknown>) {
  const { sent } = await renderScreen('BillLogicFreedom', {
    answers: { 'completion/completionInfo': monthly(1500), ...answers },
    actions,
  });
  return (method: string) => sent.filter((call) => call.method === method).length;
}

/**
 * A function, so that each request gets a rejection of its own; a promise rejected in advance
 * could go unhandled before anyone asks for it.
 */
const lost = () => Promise.reject(new TypeError('Network request failed'));

test('a rent ends once, however often its payment fails to open', async () => {
  // Handed out one by one: the first press to pay meets the refusal, the second gets the order. A
  // needless extra request would use up the order too early.
  const orders = [refusal(500, 'Broken'), order];
  const count = await openMonthly({
    'completion/endSession': ended,
    'completion/getEndSessionDebt': unpaid,
    'payment/endSessionPayment': () => orders.shift(),
  });
  await press('Pay');
  expect(await screen.findByText(/^Your rent has ended, but/)).toBeTruthy();
  await press('Pay');
  await waitFor(() => expect(getRoute()).toBe('PaymentNew'));
  expect(count('completion/endSession')).toBe(1);
});

test('a rent that ends late leaves the one in hand that the customer has turned to meanwhile', async () => {
  // Receives the resolver of the pending request, so the test itself decides when the service
  // answers.
  let finish: ((bill: object) => void) | undefined;
  await openMonthly({
    'completion/completionInfo': monthly(0),
    'completion/endSession': () => new Promise((resolve) => (finish = resolve)),
  });
  await press('Finish the subscription');
  // The request must be on its way before the car is changed, or the end would concern car 8 from
  // the start.
  await waitFor(() => expect(finish).toBeDefined());
  act(() => void store.dispatch(setVehicleID(8)));
  await act(async () => finish?.(ended));
  await waitFor(() => expect(getRoute()).toBe('FinishedSubscribe'));
  // The late answer was about car 7, so it must not clear or replace the car chosen since.
  expect(store.getState().profile.vehicleID).toBe(8);
});

// The rent is still among the active ones after the refusal, which is what lets the screen say for
// certain that it goes on.
test('a refused end leads nowhere, and the customer reads that the rent goes on', async () => {
  const count = await openMonthly({
    'completion/endSession': refusal(409, 'The engine runs'),
    'driving/getActiveDrivings': [{ vehicle_id: 7, session_id: 'rent' }],
    'completion/getEndSessionDebt': [],
  });
  await press('Pay');
  expect(await screen.findByText(/^Your rent has not ended yet/)).toBeTruthy();
  expect(count('payment/endSessionPayment')).toBe(0);
});

test('a sum that has grown meanwhile is shown before anything ends', async () => {
  // The screen opens with 0, and the next bill loaded says 700. The customer agreed to end for
  // nothing, so the new sum has to be shown first.
  const bills = [monthly(0), monthly(700), monthly(700)];
  const count = await openMonthly({ 'completion/completionInfo': () => bills.shift() });
  await press('Finish the subscription');
  expect(await screen.findByText(/^The sum has changed/)).toBeTruthy();
  expect(await screen.findByText('Pay')).toBeTruthy();
  expect(count('completion/endSession')).toBe(0);
});

// Here the bill comes with the route's params instead of being loaded, and its session is no
// longer to be ended, only paid.
test('the bill of a rent that has ended before is paid without ending the rent in hand', async () => {
  const { sent } = await renderScreen('BillLogicFreedom', {
    params: { price: 1500, start: '2026-03-01', end: '2026-03-20', sessionID: 'rent' },
    answers: { 'completion/getEndSessionDebt': unpaid, 'payment/endSessionPayment': order },
    actions,
  });
  await press('Pay');
  await waitFor(() => expect(getRoute()).toBe('PaymentNew'));
  const { params } = NavigationService.getState()!.routes.at(-1)!;
  expect(params).toMatchObject({ vehicleID: 7, sessionID: 'rent' }); // to be rated once it is paid
  expect(sent.map(({ method }) => method)).not.toContain('completion/endSession');
});

// The last value is the car that the request to end must name. An empty string is a real
// expectation, a request without a car, whereas undefined means that no request may go out. In the
// last row the car is the same but its session is 'next', so ending by car would hit the new rent.
test.each([
  ['of the rent in hand', 'rent', [], 7],
  ['of another rent, while none goes on', 'former', [], ''],
  ['of another rent, while one goes on', 'former', [{ vehicle_id: 7, session_id: 'rent' }], undefined],
  ['of a rent whose car has a new one', 'rent', [{ vehicle_id: 7, session_id: 'next' }], undefined],
])('a left bill without anything to pay, %s, ends no other', async (_case, sessionID, rents, car) => {
  const { sent } = await renderScreen('BillLogicFreedom', {
    params: { price: 0, start: '2026-03-01', end: '2026-03-20', sessionID },
    answers: {
      'completion/getEndSessionDebt': [{ type: 'END_FREEDOM', session_id: sessionID, total_price: 0 }],
      'driving/getActiveDrivings': rents,
      'completion/endSession': ended,
    },
    actions,
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Finish the subscription' }));
  await waitFor(() => expect(getRoute()).toBe('FinishedSubscribe'));
  const ends = sent.filter(({ method }) => method === 'completion/endSession');
  // Compared with undefined and not just tested for truth, since the empty string has to stay an
  // expected value.
  expect(ends.map(({ params }) => params.vehicle_id)).toEqual(car === undefined ? [] : [car]);
  const { params } = NavigationService.getState()!.routes.at(-1)!;
  expect(params).toEqual({ vehicleID: sessionID === 'rent' ? 7 : '', sessionID }); // to be rated
});

// The refund of 700 puts an explanation between the press and the end: no request may go out until
// it is confirmed.
test('a refund is explained, and only then the rent ends', async () => {
  const { sent } = await renderScreen('BillLogicCountry', {
    answers: { 'completion/completionInfo': { ...daily, total_refund: 700 }, 'completion/endSession': ended },
    actions,
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Finish the subscription' }));
  expect(await screen.findByText(/within 14 days/)).toBeTruthy();
  expect(sent.map(({ method }) => method)).not.toContain('completion/endSession');
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(getRoute()).toBe('FinishedSubscribe'));
});

// When the answer to the end is lost, the list of active rents decides. An empty list proves the
// end; a list with this session, or no list at all, leaves it open.
test.each([
  ['has ended all the same', [], /^Subscription finished/],
  ['may end a little later', [{ vehicle_id: 7, session_id: 'rent' }], /^No answer came/],
  ['can’t be asked about', lost, /^No answer came/],
])('after a lost answer, a rent that %s is told as such', async (_case, rents, words) => {
  const bills = [daily, daily];
  await renderScreen('BillLogicCountry', {
    answers: {
      'completion/completionInfo': () => bills.shift() ?? daily,
      'completion/endSession': lost,
      'driving/getActiveDrivings': rents,
      'completion/getEndSessionDebt': [],
    },
    actions,
  });
  await press('Finish the subscription');
  expect(await screen.findByText(words)).toBeTruthy();
});

test('a rent that ends later than its answer was awaited is found out by the next press', async () => {
  // Read by the answers below at each request, so flipping it changes what the service says
  // without rendering anew.
  let isOver = false;
  await renderScreen('BillLogicCountry', {
    answers: {
      'completion/completionInfo': () => (isOver ? refusal(400, 'The rent has ended') : daily),
      'completion/endSession': lost,
      'driving/getActiveDrivings': () => (isOver ? [] : [{ vehicle_id: 7, session_id: 'rent' }]),
      'completion/getEndSessionDebt': [],
    },
    actions,
  });
  await press('Finish the subscription');
  await screen.findByText(/^No answer came/);
  // Flipped only after the first attempt has reported its failure, so that attempt still finds the
  // rent active.
  isOver = true;
  await press('Finish the subscription');
  await waitFor(() => expect(getRoute()).toBe('FinishedSubscribe'));
});

test('a rent that the service ends while its bill is open is not ended again, only paid', async () => {
  let isOver = false;
  // Overrides the total of 0 from the daily bill, so there are 900 to pay once the service has
  // ended the rent itself.
  const lastBill = { ...daily, type: 'END_COUNTRY', total_price: 900, forced: true };
  const { sent } = await renderScreen('BillLogicCountry', {
    answers: {
      'completion/completionInfo': () => (isOver ? { code: 400 } : daily),
      'completion/getEndSessionDebt': [lastBill],
      'payment/endSessionPayment': order,
    },
    actions,
  });
  // The first bill has to be on the screen before the rent is over, or the test would start with
  // the ended rent.
  await screen.findByRole('button', { name: 'Finish the subscription' });
  isOver = true;
  await press('Finish the subscription');
  expect(await screen.findByText(/^Your rent has already ended/)).toBeTruthy();
  await press('Pay');
  await waitFor(() => expect(getRoute()).toBe('PaymentNew'));
  expect(sent.map(({ method }) => method)).not.toContain('completion/endSession');
});

// What is shown after the return rests on the debts alone: none means settled, an open one asks
// for payment again, and a lost answer offers another try.
test.each([
  ['paid', [], /^Your rent has ended, and its bill is settled/, 'Next'],
  ['not paid', unpaid, /^Your rent has ended. Please pay/, 'Pay'],
  ['not known', lost, /^No answer came/, 'Try again'],
])('who comes back from the payment finds the bill as it is: %s', async (_case, bills, words, button) => {
  await openMonthly({
    'completion/endSession': ended,
    'completion/getEndSessionDebt': bills,
    'driving/getActiveDrivings': [],
    'payment/endSessionPayment': order,
  });
  await press('Pay');
  await waitFor(() => expect(getRoute()).toBe('PaymentNew'));
  act(() => NavigationService.goBack());
  expect(await screen.findByText(words)).toBeTruthy();
  expect(await screen.findByRole('button', { name: button })).toBeTruthy();
});

// The count is the number of notices expected at home. With params the bill belongs to an ended
// rent and nothing is said; without them the rent is still running and one notice appears.
test.each([
  ['has ended', { price: 1500, start: '2026-03-01', end: '2026-03-20', sessionID: 'rent' }, 0],
  ['goes on', undefined, 1],
])(
  'who goes home from an unpaid bill is told so if the rent goes on: it %s',
  async (_case, params, count) => {
    await renderScreen('BillLogicFreedom', {
      params,
      answers: { 'completion/completionInfo': monthly(1500), 'completion/getEndSessionDebt': unpaid },
      actions,
    });
    await screen.findByRole('button', { name: 'Pay' });
    await press('Main');
    await waitFor(() => expect(getRoute()).toBe('HomeDrawer'));
    expect(screen.queryAllByText(/^Subscription will be finished after/)).toHaveLength(count);
  },
);

// The answer carries no bill in either known shape, so there is nothing to end or pay.
test('without a bill the way leads back to the rent, which goes on', async () => {
  await openMonthly({ 'completion/completionInfo': { normal: true } });
  expect(await screen.findByText(/^The bill didn’t load/)).toBeTruthy();
  await press('OK');
  await waitFor(() => expect(getRoute()).toBe('RentGoing'));
});

test('who has gone elsewhere is not called back by a bill that does not load', async () => {
  // The answer without a bill comes after 300 ms, when the customer has moved on. Waiting 600 ms
  // makes the absence of the message mean something, as it would have appeared by then.
  await openMonthly({
    'completion/completionInfo': () => new Promise((resolve) => setTimeout(resolve, 300, { normal: true })),
  });
  act(() => NavigationService.navigate('SOS'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.queryByText(/^The bill didn’t load/)).toBeNull();
});
