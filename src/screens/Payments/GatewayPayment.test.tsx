/*
 * Takes three payment screens through a refused, a paid and an interrupted payment, and checks
 * where the customer ends up. Each test opens the payment over a stack of four routes with `open`,
 * then sends the gateway's page to one of the order's addresses with `goTo`. What is expected is
 * the exact list of open routes and, where the rent matters, the profile in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setRentIsGoing, setSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

import { goTo, order } from './testing/gateway';

type Screen = 'PaymentNew' | 'DebtPayment' | 'PeriodicalPayment';

/** Over the list of fines and two more screens. */
async function open(name: Screen, params: object) {
  // The rent in hand has vehicle 7 and session 'rent', unlike the former one that is being paid
  // for, so that mixing up the two would show.
  await renderScreen('HomeDrawer', { actions: [setRentIsGoing(), setVehicleID(7), setSessionID('rent')] });
  act(() => {
    for (const route of ['FineList', 'PaymentCenter', 'PaymentHistory'] as const)
      NavigationService.navigate(route);
    _navigator.navigate(name, params);
  });
}

/**
 * Compares the whole stack in its order, so a route left over underneath fails the test as well.
 * It waits, because the navigation may settle a little after the press.
 */
const waitForRoutes = (...names: string[]) => waitFor(() => expect(getOpenRoutes()).toEqual(names));
/** What was paid, beside the rent in hand. */
const rent = { vehicleID: 5, sessionID: 'former' };
/**
 * The stack under the payment screen, bottom first. A slice tells how far back one goes: slice(0,
 * 2) leaves HomeDrawer and FineList, so the two screens over the list must be closed too.
 */
const below = ['HomeDrawer', 'FineList', 'PaymentCenter', 'PaymentHistory'];

beforeEach(() => hideScreens(['PaymentNew', 'DebtPayment', 'PeriodicalPayment']));
// The phone's state outlives a test, so it is put back online here even when a test fails while
// offline.
afterEach(() => {
  jest.restoreAllMocks();
  browserPhone.change({ isOnline: true });
});

// The rows that repeat the payment all end at `below`, one step back, where another order can be
// had. Where putting it off leads depends on the screen and its params.
test.each<[string, Screen, object, string, string[]]>([
  ['of an end bill', 'PaymentNew', {}, 'Try later', below],
  ['of an end bill, again', 'PaymentNew', {}, 'Repeat the payment', below],
  ['of an extension', 'PaymentNew', { typeOfPay: 1 }, 'Try later', below.slice(0, 3)],
  ['of a cancelled rent', 'PaymentNew', { typeOfPay: 3 }, 'Try later', ['HomeDrawer']],
  ['of a fine', 'DebtPayment', { debtType: 'FINE' }, 'Try later', below.slice(0, 2)],
  ['of a fine, again', 'DebtPayment', { debtType: 'FINE' }, 'Repeat the payment', below],
  ['of a debt', 'DebtPayment', {}, 'Try later', below],
  ['of a month', 'PeriodicalPayment', {}, 'Try later', ['RentGoing']],
  ['of a month, again', 'PeriodicalPayment', {}, 'Repeat the payment', below],
])('after a refused payment %s one can go on', async (_case, name, params, button, routes) => {
  await open(name, { order, ...params });
  await goTo(order.url_error);
  expect(await screen.findByText('The payment failed')).toBeTruthy();
  await press(button);
  await waitForRoutes(...routes);
  // A refusal must leave the rent in hand untouched, whichever payment it was.
  expect(store.getState().profile.isRentGoing).toBe(true);
});

// The last column tells whether the rent in hand goes on after the payment.
test.each<[string, Screen, object, string[], boolean]>([
  ['an end bill', 'PaymentNew', rent, ['FinishedSubscribe'], false],
  ['an extension', 'PaymentNew', { typeOfPay: 1 }, ['RentGoing'], true],
  ['a cancelled rent', 'PaymentNew', { typeOfPay: 3 }, ['HomeDrawer'], false],
  [
    'a recalculation',
    'DebtPayment',
    { debtType: 'RECALCULATION', nextRoute: 'HomeDrawer' },
    below.slice(0, 2),
    true,
  ],
  ['a debt', 'DebtPayment', {}, ['HomeDrawer'], true],
  ['a month', 'PeriodicalPayment', {}, ['RentGoing'], true],
])('the back key leaves no paid bill half done: %s', async (_case, name, params, routes, isRentGoing) => {
  await open(name, { order, ...params });
  await goTo(order.url_succes);
  // The first Escape comes before the outcome is shown and must not close the payment screen. The
  // second comes with the dialog open and must lead on to the expected routes.
  fireEvent.keyUp(window, { key: 'Escape' }); // too early to be told
  expect(getOpenRoutes()).toContain(name);
  expect(await screen.findByText('Payment is made')).toBeTruthy();
  fireEvent.keyUp(window, { key: 'Escape' });
  await waitForRoutes(...routes);

  const { profile } = store.getState();
  expect(profile).toMatchObject({ isRentGoing, vehicleID: isRentGoing ? 7 : '' });
  const end = NavigationService.getState()?.routes.find((route) => route.name === 'FinishedSubscribe');
  // In the row that opens FinishedSubscribe, `end && rent` is the former rent. In the others `end`
  // is undefined, and so are both sides of the comparison.
  expect(end?.params).toEqual(end && rent); // not that in hand
});

test('who has lost the page while paying learns that trying again costs nothing', async () => {
  await open('DebtPayment', { order });
  await goTo(order.formUrl);
  const frame = await screen.findByTitle('page');
  // The connection must be gone before the frame's load event, so that the event finds the phone
  // offline. Back online, the same order is paid without being opened anew.
  browserPhone.change({ isOnline: false });
  fireEvent.load(frame);
  expect(await screen.findByText(/won't be charged twice/)).toBeTruthy();
  browserPhone.change({ isOnline: true });
  await goTo(order.url_succes);
  expect(await screen.findByText('Payment is made')).toBeTruthy();
});
