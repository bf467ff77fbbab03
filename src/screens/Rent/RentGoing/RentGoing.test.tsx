/*
 * Opens the rent screen with faked answers of the service and checks which texts, dialogs and
 * routes the customer gets. `driving` makes a rent record, and `open` renders the screen with it
 * and with whatever answers a test puts in place of the usual ones. Where an answer has to change
 * midway, the test gives a function that reads a variable and then sets that variable anew. The
 * return to the application, played by `browserPhone`, makes the screen ask for the rent again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setSessionID, setUserProfileOrigin, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

/**
 * Takes fractions and dates back: `inDays(-0.1)` is 2.4 hours ago.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const past = { date_start: inDays(-30), date_end: inDays(-0.1) };

/**
 * Paid for another 20.5 days of the 100 left, so no end is near unless a test says so. `changes`
 * replace whole fields, not parts of them: a new `payed_dates` has to bring both its dates.
 */
const driving = (changes: object = {}) => ({
  _id: 'rent',
  type_order: 'freedom',
  now: Date.now() / 1000,
  all_dates: { date_start: inDays(-40), date_end: inDays(100) },
  payed_dates: { date_start: inDays(-40), date_end: inDays(20.5) },
  vehicle: { last_id: 7, model: 'Harlow', license: 'Н333ВХ799' },
  dealer: { rus_name: 'Velmora' },
  ...changes,
});

/**
 * The ids in the store match the record of `driving`. Given answers come last and win over the
 * usual ones, `driving/getDriving` included; the empty debt answer means that nothing is to be
 * paid.
 */
const open = (record: object, answers: object = {}) =>
  renderScreen('RentGoing', {
    actions: [setVehicleID(7), setSessionID('rent')],
    answers: { 'driving/getDriving': record, 'payment/checkCurrentDebt': {}, ...answers },
  });

beforeEach(() => hideScreens(['RentGoing']));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['a monthly rent', { type_order: 'freedom' }, 'The period is not paid'],
  ['a monthly rent that is over and wholly paid', { all_dates: past }, undefined],
  ['a daily rent', { type_order: 'country' }, 'The subscription has finished'],
  ['Vozodered', { type_order: 'vozodered' }, undefined],
  ['somebody else’s rent', { isAdditionalDriver: true }, undefined],
])('the end of the paid time has a dialog of its own, or none: %s', async (_case, changes, title) => {
  // The paid time is over in all five cases; `changes` only decide whose rent it is and of which
  // kind, or end the whole rent too.
  await open(driving({ payed_dates: past, ...changes }));
  // Without this wait the check for no dialog would pass before the record is drawn.
  expect(await screen.findByText('Harlow')).toBeTruthy();
  const titles = ['The period is not paid', 'The subscription has finished'];
  expect(titles.filter((text) => screen.queryByText(text))).toEqual(title ? [title] : []);
});

test('what is news on the return to the application waits for the return to the screen', async () => {
  let record = driving();
  const { sent } = await open(record, { 'driving/getDriving': () => record });
  await press('Drivers');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'DriverList']));

  record = driving({ payed_dates: past });
  const asked = () => sent.filter(({ method }) => method === 'driving/getDriving').length;
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  // One question on opening and one on the return make two.
  await waitFor(() => expect(asked()).toBe(2));
  // A dialog that came wrongly would need a moment to show; checked at once, its absence would
  // prove nothing.
  await act(() => new Promise((go) => setTimeout(go, 50)));
  expect(screen.queryByText('The period is not paid')).toBeNull();

  act(() => NavigationService.goBack());
  expect(await screen.findByText('The period is not paid')).toBeTruthy();
});

test('a payment that the gateway refuses stays on the screen; one in process says so', async () => {
  // Read anew at each payment, so the second press gets another answer than the first.
  let order: object = { code: 500, message: 'Broken' };
  await open(driving(), {
    'payment/checkCurrentDebt': { regular: { type: 'REGULAR', result_price: 45900, debt_id: 1 } },
    'payment/regularPayment': () => order,
  });
  expect(await screen.findByText(/for the next month/)).toBeTruthy();
  await press('Pay');
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  order = { code: 402 };
  await press('Pay');
  expect(await screen.findByText('Payment is being processed')).toBeTruthy();
  expect(screen.getByText(/45\s900/)).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['RentGoing']);
});

test('nobody reads that a period is not paid right after its payment is under way', async () => {
  await open(driving({ payed_dates: past }), {
    'payment/checkCurrentDebt': { regular: { type: 'REGULAR', result_price: 45900, debt_id: 1 } },
    'payment/regularPayment': { code: 402 },
  });
  await press('Clear');
  await press('Pay');
  await press('Ok');
  // The dialog was closed with Clear before the payment; this leaves it time to come back, which
  // it must not.
  await act(() => new Promise((go) => setTimeout(go, 300)));
  expect(screen.queryByText('The period is not paid')).toBeNull();
});

test('what was not paid after all is due again, however slowly the service answers', async () => {
  let delay = 0;
  await open(driving(), {
    'payment/checkCurrentDebt': async () => {
      // `delay` is read at each call: the first debt comes without a wait, the one after the
      // return takes 1.2 seconds.
      await new Promise((go) => setTimeout(go, delay));
      return { debt: { type: 'DEBT_EVACUATION', result_price: 7100, debt_id: 2 } };
    },
    'payment/debtPayment': { formUrl: 'https://pay.example/form', orderId: 7 },
  });
  await press('Pay');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'DebtPayment']));
  delay = 1200;
  act(() => NavigationService.goBack());
  // The usual wait of `findByText` is one second, less than the 1200 ms of the answer.
  expect(await screen.findByText('The evacuation of the car', {}, { timeout: 3000 })).toBeTruthy();
});

test('a debt is called what it is, not a payment for the next month, and waits for no other answer', async () => {
  // Here `debt` is a list, in the test before a single object: the screen has to take both.
  const debt = [{ type: 'DEBT_EVACUATION', result_price: 7100, debt_id: 2 }];
  // `vehicle/getDrivers` never answers, so a notice that waited for it would not appear and the
  // test would fail.
  await open(driving(), {
    'payment/checkCurrentDebt': { debt },
    'vehicle/getDrivers': () => new Promise(() => {}),
  });
  expect(await screen.findByText('The evacuation of the car')).toBeTruthy();
});

test('the service may name another car than the one asked for', async () => {
  await open(driving({ _id: 'next', vehicle: { last_id: 8, model: 'Dorna', license: '' } }));
  expect(await screen.findByText('Dorna')).toBeTruthy();
  // `loadDriving` has moved both ids from those set in `open`, 7 and `rent`, to those of the
  // answer.
  expect(store.getState().profile).toMatchObject({ vehicleID: 8, sessionID: 'next' });
});

test('the bill of a daily rent that the service has ended opens by itself', async () => {
  const bill = { type: 'END_COUNTRY', forced: true };
  await open({ message: 'session_not_found' }, { 'completion/getEndSessionDebt': [bill] });
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'BillLogicCountry']));
});

test('who has lost the car reads so, and is led on', async () => {
  let record: object = driving();
  await open(record, { 'driving/getDriving': () => record });
  expect(await screen.findByText('Harlow')).toBeTruthy();
  record = { message: 'session_not_found' };
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  expect(await screen.findByText('You are no longer a driver of this car')).toBeTruthy();
  expect(screen.queryByText('Harlow')).toBeNull();
  await press('Continue');
  // Only the leaving is checked, not which screen comes next.
  await waitFor(() => expect(getOpenRoutes()).not.toContain('RentGoing'));
});

test('a driver whose request to leave has arrived reads so, although the answer was lost', async () => {
  let record: object = driving({ isAdditionalDriver: true });
  await open(record, {
    'driving/getDriving': () => record,
    'reservationSession/removeYourSelf': () => {
      // The service has taken the request before the connection breaks, so only the next record
      // can tell that it arrived.
      record = { ...record, isRemovingFromSession: true };
      return loseConnection();
    },
  });
  act(() => void store.dispatch(setUserProfileOrigin({ number: 79_000_000_033 })));
  await press('Remove from session');
  // The last four digits of the number put in the profile above.
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '0033' } });
  await press('Confirm request');
  expect(await screen.findByText('Thank you, we have received your application.')).toBeTruthy();
});

test.each([
  ['debts are in the way', { code: 400 }, 'It seems that you have unpaid debts'],
  ['the service has a reason', { code: 409, message: { en: 'The car is booked' } }, 'The car is booked'],
  [
    'its reason comes with any code',
    { code: 500, message: { en: 'The car is booked' } },
    'The car is booked',
  ],
  ['there is none', { code: 409 }, 'The subscription cannot be extended right now.'],
])('who cannot extend the rent reads why: %s', async (_case, refusal, reason) => {
  // A `message` by language is a reason to show, even with code 500. Without one, code 400 means
  // debts, and 409 gets the general text.
  await open(driving({ type_order: 'freedom_vavova' }), { 'prolongation/prolongateInfo': refusal });
  await press(/Prolong the subscription/);
  expect(await screen.findByText(reason)).toBeTruthy();
});

test('who has debts reads so whatever becomes of the next question, and may extend the rent once they are paid', async () => {
  let answer: object = { code: 400 };
  await open(driving({ type_order: 'freedom_vavova' }), { 'prolongation/prolongateInfo': () => answer });
  // Shown before any press, so the extension has been asked about on opening.
  expect(await screen.findByText('Extension is not available now')).toBeTruthy();
  // A failed question must not wipe out what the 400 has told.
  answer = { code: 500 };
  await press(/Prolong the subscription/);
  expect(await screen.findByText('It seems that you have unpaid debts')).toBeTruthy();
  await press('Close');
  // An answer without a code lets the extension go on.
  answer = {};
  await press(/Prolong the subscription/);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'ExtendVavovaSubscribe']));
});

test('who can’t be told about the insurance is led to the number to call', async () => {
  await open(driving(), { 'vehicle/getInsurance': { code: 500 } });
  await press('Insurance policies');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'InsurancePolicy']));
});

test('kilometres over the limit end at a tenth, and a tank side that nobody knows is not told', async () => {
  const mileage = { available: 0, real: 1500.6, payed: 1300.2 };
  await open(driving({ mileage, fuel: { pct: 80, type: 'gas_95', tank_side: 'both' } }));
  // 1500.6 − 1300.2 is 200.39999999999986 in floating point, so the figure has to be rounded. The
  // dot in the pattern takes either decimal sign.
  expect(await screen.findByText(/^200.4/)).toBeTruthy();
  // A string has to match the whole text, so a side told after the grade would fail here.
  expect(screen.getByText('A 95')).toBeTruthy();
});

test('who has to pay the bill of another rent before extending this one is led to it', async () => {
  // `session_id` differs from the `rent` on the screen: the bill belongs to another rent.
  const bill = { type: 'DEBT_CANCEL_RENT', session_id: 'next', debt_cancel: { fine: 1500 } };
  await open(driving({ type_order: 'freedom_vavova' }), {
    'prolongation/prolongateInfo': { code: 400 },
    'completion/getEndSessionDebt': [bill],
  });
  await press(/Prolong the subscription/);
  await press('Pay');
  // The bill's page takes the place of the rent; there is no `RentGoing` beneath it to go back to.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['SubscribeCancel']));
});

test.each([
  ['question that was lost', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['breakdown', { code: 500, message: 'Broken' }],
])('a %s keeps nobody from extending the rent', async (_case, answer) => {
  // Unlike the reasons by language above, the plain text `Broken` is not taken for a refusal, and
  // the press goes on to the extension.
  await open(driving({ type_order: 'freedom_vavova' }), { 'prolongation/prolongateInfo': answer });
  await press(/Prolong the subscription/);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'ExtendVavovaSubscribe']));
});
