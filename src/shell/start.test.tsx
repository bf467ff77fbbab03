import { act, fireEvent, render, screen } from '@testing-library/react';

import { USER_DEFAULT_REGION } from '@/base/regions';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { setUserCity } from '@/store/profile/profileSlice';
import { persistStore, store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

import { createApi } from '../../backend/api.ts';
import { createWorld } from '../../backend/world/World.ts';
import { AppWrapper } from './AppWrapper';
import { connect } from './connect';
import { RootProviders } from './RootProviders';
import { getOpenRoutes } from './testing/getOpenRoutes';
import { hideScreens } from './testing/hideScreens';

type Fail = () => Response | Promise<Response>;

let api: ReturnType<typeof createApi>;
let called: string[];
let failing: { call: string; fail: Fail } | undefined;

const post = (path: string, body: object) =>
  api.request(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

beforeEach(() => {
  jest.useFakeTimers();
  connect();
  api = createApi(createWorld());
  called = [];
  failing = undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const path = new URL(String(address)).pathname;
    const call = path.replace('/api/pmobile/', '');
    called.push(call);
    return call === failing?.call ? failing.fail() : api.request(path, init);
  });
  hideScreens(['AuthError']);
});

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Starts the application for the customer of a row in the stand-in's table. */
async function start(row: string) {
  while (!persistStore.isRestored()) await wait(1);
  store.dispatch(logoutAndClearStore());
  const tokens = await post('/auth/otp', { phone: `+790000000${row}`, code: '1234' });
  store.dispatch(login(await tokens.json()));
  const { unmount } = render(
    <RootProviders>
      <AppWrapper />
    </RootProviders>,
  );
  await wait(100);
  return unmount;
}

test.each([
  ['01', 'HomeDrawer'],
  ['02', 'KYCCardValidation'],
  ['03', 'KYCPassport'],
  ['04', 'KYCPassport'],
  ['05', 'KYCWait'],
  ['08', 'KYCCardValidation'],
  ['09', 'KYCFail'],
  ['10', 'KYCFail'],
  ['11', 'KYCCardValidation'],
  ['20', 'RentStart'],
  ['22', 'RentDamages'],
  ['23', 'RentGoing'],
  ['30', 'BillLogicCountry'],
  ['31', 'BillLogicFreedom'],
  ['32', 'SubscribeCancel'],
  ['33', 'HomeDrawer', 'SwitchDrivingList'],
  ['34', 'RentGoing'],
  ['40', 'HomeDrawer'],
  ['41', 'LegalEntityPaymentWait'],
  ['42', 'RentStart'],
])('the customer of row %s starts on %s', async (row, ...expected) => {
  await start(row);
  expect(getOpenRoutes()).toEqual(expected);
});

const json = (body: unknown, status?: number) => () => Response.json(body, { status });

test.each<[string, Fail, number?]>([
  ['fails', json({ error: { code: 500, message: 'Broken' } }, 500)],
  ['is lost with the connection', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['hangs', () => new Promise(() => undefined), 45_000],
  ['answers with a page', () => new Response('<html></html>')],
  ['answers a list of nothing', json({ result: [null] })],
  ['answers a text', json({ result: 'nonsense' })],
])('when one call of the start %s, the customer still gets on', async (_case, fail, patience = 0) => {
  const seen = new Set<string>();
  // A driver, whose screen also loads the dialogs, and a company.
  for (const [row, ownScreen] of [
    ['23', 'RentGoing'],
    ['42', 'RentStart'],
  ]) {
    called = [];
    (await start(row))();
    const calls = called.filter((call) => !seen.has(call) && seen.add(call));
    expect(calls).toContain(row === '42' ? 'driving/getDriving' : 'client/popupNotifications');

    for (const call of calls) {
      failing = { call, fail };
      const leave = await start(row);
      await wait(patience);
      failing = undefined;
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

test('a start without a network says so, and goes on once there is one', async () => {
  browserPhone.change({ isOnline: false });
  await start('23');
  await wait(45_000);
  browserPhone.change({ isOnline: true });
  fireEvent.click(screen.getByText('Refresh'));
  await wait(100);
  expect(getOpenRoutes()).toEqual(['RentGoing']);
});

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

test("cities that did not come at the start come on return, and maps begin in the customer's own", async () => {
  failing = { call: 'locale/getRegions', fail: json({ error: { code: 500, message: 'Broken' } }) };
  await start('01');
  act(() => void store.dispatch(setUserCity('kazan')));
  expect(USER_DEFAULT_REGION.latitude).toBeCloseTo(55.76);

  failing = undefined;
  await leaveAndComeBack();
  expect(USER_DEFAULT_REGION).toEqual({
    latitude: expect.closeTo(55.8, 1),
    longitude: expect.closeTo(49.1, 1),
  });
});
