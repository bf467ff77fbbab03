/*
 * Runs the start of the application against a backend in the same process: `fetch` is replaced by
 * calls into `api`, which is built on `world`. `start` signs in the customer of one row, renders
 * the application and gives back the unmount. Tests break calls by name through `world.failures`,
 * or change the phone through `browserPhone`, then look at the open routes, the texts or the
 * store. Timers are fake, so delays pass only when a test advances the clock. The store outlives a
 * test, while `world`, `api` and `called` are made anew.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import type { ActiveDriving } from '@/api/driving';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { NavigationService } from '@/navigation/NavigationService';
import { logoutByService } from '@/session/logoutByService';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { setAwaitedPayment, setRentIsWait, setUserCity, setVehicleID } from '@/store/profile/profileSlice';
import { persistStore, store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

import { createApi } from '../../backend/api.ts';
import type { Failure } from '../../backend/world/Failure.ts';
import { createWorld } from '../../backend/world/World.ts';
import { AppWrapper } from './AppWrapper';
import { connect } from './connect';
import { RootProviders } from './RootProviders';
import { getOpenRoutes } from './testing/getOpenRoutes';
import { hideScreens } from './testing/hideScreens';

let world: ReturnType<typeof createWorld>;
let api: ReturnType<typeof createApi>;
let called: string[];

beforeEach(() => {
  jest.useFakeTimers();
  connect();
  world = createWorld();
  api = createApi(world);
  called = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const path = new URL(String(address)).pathname;
    // Failures are set by this short name: `/api/pmobile/client/profile` is noted as
    // `client/profile`.
    called.push(path.replace('/api/pmobile/', '').replace(/^\//, ''));
    const answer = await api.request(path, init);
    // Without a port the stand-in has no connection to break.
    if (answer.headers.has('x-hono-already-sent')) throw new TypeError('Failed to fetch');
    return answer;
  });
  // `AuthError` stays real because tests press its Refresh button; the other routes render
  // nothing.
  hideScreens(['AuthError']);
});

// Whatever a test leaves on its way would be answered in the next one.
afterEach(() => jest.advanceTimersByTimeAsync(30_000));

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Starts the application for the customer of a row in the stand-in's table. */
async function start(row: string) {
  while (!persistStore.isRestored()) await wait(1);
  // The tests share one store, so what the last customer left has to go before the new login.
  store.dispatch(logoutAndClearStore());
  const tokens = await api.request('/auth/otp', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ phone: `+790000000${row}`, code: '1234' }),
  });
  store.dispatch(login({ ...(await tokens.json()), expiresAt: 0 })); // it has been a while since the last start
  const { unmount } = render(
    <RootProviders>
      <AppWrapper />
    </RootProviders>,
  );
  await wait(100);
  return unmount;
}

// Each row becomes a case of its own: `'03 04'` under KYCPassport gives `['03', 'KYCPassport']`
// and `['04', 'KYCPassport']`. A key with two names is a stack, lowest first: row 33 has
// SwitchDrivingList on top of HomeDrawer.
test.each(
  Object.entries({
    HomeDrawer: '01 12 13 14 15 16 17 40 70 71',
    KYCPassport: '03 04',
    KYCCardValidation: '02 08 11',
    KYCWait: '05 06 07',
    KYCFail: '09 10',
    RentStart: '20 21 28 42',
    RentDamages: '22 27',
    RentGoing: '23 24 25 26 29 34 50 51 60',
    BillLogicCountry: '30',
    BillLogicFreedom: '31',
    SubscribeCancel: '32',
    'HomeDrawer SwitchDrivingList': '33',
    LegalEntityPaymentWait: '41',
  }).flatMap(([routes, rows]) => rows.split(' ').map((row) => [row, routes])),
)('the customer of row %s starts on %s', async (row, routes) => {
  await start(row);
  expect(getOpenRoutes()).toEqual(routes.split(' '));
});

test.each<[string, Omit<Failure, 'call'>]>([
  ['fails', { error: { code: 500, message: 'Broken' } }],
  ['is refused', { answer: { code: 400, message: 'Not now' } }],
  ['is not allowed', { status: 401, body: '' }],
  ['leads nowhere', { status: 404, body: '<html></html>' }],
  ['answers nothing', { body: '' }],
  ['answers an empty record', { answer: null }],
  ['answers an empty list', { answer: [] }],
  ['answers a list of nothing', { answer: [null] }],
  ['answers a text', { answer: 'nonsense' }],
  ['is lost with the connection', { drop: true }],
  ['hangs', { delay: 21_000 }],
])('when one call of the start %s, the customer still gets on', async (_case, failure) => {
  const seen = new Set<string>();
  // A driver, whose screen also loads the dialogs, and a company.
  for (const [row, ownScreen] of [
    ['23', 'RentGoing'],
    ['42', 'RentStart'],
  ]) {
    called = [];
    // A start without failures, unmounted at once, serves only to fill `called`.
    (await start(row))();
    // `seen.add` returns the set, which is truthy, so a call passes the first time only. Calls
    // already broken for row 23 are not tried again for row 42.
    const calls = called.filter((call) => !seen.has(call) && seen.add(call));
    // With an empty list the loop below would pass without having tested anything.
    expect(calls).toContain(row === '42' ? 'driving/getDriving' : 'client/popupNotifications');

    for (const call of calls) {
      world.failures = [{ call, ...failure }];
      const leave = await start(row);
      await wait(failure.delay ?? 0);
      // From here the backend answers normally again, so that Refresh can succeed.
      world.failures = [];
      if (getOpenRoutes()?.[0] === 'AuthError') {
        fireEvent.click(screen.getByText('Refresh'));
        await wait(100);
      }
      // Home has a way to the rents as well.
      expect([call, getOpenRoutes()]).toEqual([call, [expect.stringMatching(`${ownScreen}|HomeDrawer`)]]);
      expect(store.getState().appState.isError).toBe(false);
      leave();
    }
  }
});

test('a start without a network soon says so, and goes on once there is one', async () => {
  browserPhone.change({ isOnline: false, startedBy: { data: { action: 'PROFILE' } } });
  await start('23');
  await wait(6000);
  expect(getOpenRoutes()).toEqual(['AuthError']); // the notification waits as well

  browserPhone.change({ isOnline: true });
  fireEvent.click(screen.getByText('Refresh'));
  await wait(100);
  // Profile comes from the notification's `PROFILE` action, and lies over the screen that the
  // start itself chose.
  expect(getOpenRoutes()).toEqual(['RentGoing', 'Profile']);
});

test('a start that fails still offers the newer version, which might succeed', async () => {
  browserPhone.change({ storeVersion: '99.0.0' });
  world.failures = [{ call: 'client/profile', answer: { code: 500 } }];
  await start('23');
  // Together with the 100 ms in `start` this passes the 1500 ms that `useStoreVersion` waits
  // before it asks for the latest version.
  await wait(2000);
  // Put back before the expectations: `browserPhone` is shared, and a failed expectation would
  // otherwise leave this version to later tests.
  browserPhone.change({ storeVersion: null });
  world.failures = [];
  expect(getOpenRoutes()).toEqual(['AuthError']);
  expect(screen.getByText(/Update is available|Доступно обновление/)).toBeTruthy();
});

test.each([
  ['the button', () => fireEvent.click(screen.getByText(/^(Later|Позже)$/))],
  ['the back key', () => fireEvent.keyUp(window, { key: 'Escape' })],
])('a newer version in the store is offered until it is put off by %s', async (_way, putOff) => {
  browserPhone.change({ storeVersion: '99.0.0' });
  await start('01');
  // A page above home shows whether the back key goes too far: it has to close the offer and leave
  // SOS open.
  act(() => NavigationService.navigate('SOS'));
  await wait(2000);
  browserPhone.change({ storeVersion: null });
  expect(screen.getByText(/Update is available|Доступно обновление/)).toBeTruthy();

  putOff();
  expect(screen.queryByText(/Update is available|Доступно обновление/)).toBeNull();
  await wait(500);
  expect(getOpenRoutes()?.at(-1)).toBe('SOS');
});

/**
 * `useForeground` acts on a change of activity, so the application has to go away before it can
 * come back. The second of waiting covers the 500 ms it sleeps before asking for the profile.
 */
async function leaveAndComeBack() {
  act(() => browserPhone.foreground.send('background'));
  act(() => browserPhone.foreground.send('active'));
  await wait(1000);
}

test('a customer whose account was deleted is signed out on return', async () => {
  await start('12');
  expect(store.getState().auth.isAuthorized).toBe(true);
  await leaveAndComeBack();
  expect(store.getState().auth.isAuthorized).toBe(false);
});

test('a late answer about a deleted account leaves the next customer signed in', async () => {
  await start('12');
  // Asked for 500 ms after the return and delayed by 5000, the answer comes at about 5500 ms. The
  // next customer signs in at 1000, and the last wait reaches 6000, just past the answer.
  world.failures = [{ call: 'client/profile', delay: 5000 }];
  await leaveAndComeBack();
  act(() => {
    store.dispatch(logoutAndClearStore());
    store.dispatch(login({ accessToken: 'next' }));
  });
  await wait(5000);
  expect(store.getState().auth.isAuthorized).toBe(true);
});

test("cities that did not come at the start come on return, and maps begin in the customer's own", async () => {
  world.failures = [{ call: 'locale/getRegions', error: { code: 500, message: 'Broken' } }];
  await start('01');
  act(() => void store.dispatch(setUserCity('kazan')));
  // The city is chosen, but without the list there are no coordinates for it, so the default
  // stands.
  expect(USER_DEFAULT_REGION.latitude).toBeCloseTo(55.76);

  world.failures = [];
  await leaveAndComeBack();
  expect(USER_DEFAULT_REGION).toEqual({
    latitude: expect.closeTo(55.8, 1),
    longitude: expect.closeTo(49.1, 1),
  });
});

/**
 * Counts as recent; the test of an old payment overrides `time` with 0, which is 1970.
 */
const payment = {
  order: { orderId: 1, vehicleID: 7, typeOrder: 'freedom' },
  rentsBefore: [{ vehicle_id: 8 }] as ActiveDriving[],
  time: Date.now(),
};

test('nobody is promised a car for a payment that was left months ago', async () => {
  const close = await start('01');
  act(() => void store.dispatch(setAwaitedPayment({ ...payment, time: 0 })));
  await wait(100);
  expect(screen.queryByText(/will appear in “My rides”|появится в разделе/)).toBeNull();
  expect(store.getState().profile.awaitedPayment).toBeNull();
  close();
});

test('who comes home before a paid rent is there learns where it will be', async () => {
  const close = await start('01');
  act(() => {
    store.dispatch(setAwaitedPayment(payment));
    store.dispatch(setVehicleID(8)); // another booking, of before
    store.dispatch(setRentIsWait());
  });
  await wait(100);
  expect(screen.getByText(/will appear in “My rides”|появится в разделе/)).toBeTruthy();

  act(() => {
    // The toast has left the payment marked with `isTold`, at which `usePaymentReminder` returns
    // early. Stored anew without the mark, it is told once more, this time to somebody signed out.
    store.dispatch(setAwaitedPayment(payment));
    logoutByService();
  });
  await wait(100);
  expect(screen.getByText(/your payment counts|оплата не пропала/)).toBeTruthy();
  close();
});
