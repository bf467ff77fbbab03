/*
 * Runs the routing of a session against a simulated backend and checks which routes are open
 * afterwards and what the store holds. `begin` renders the application on "Init" with a signed-in
 * customer and canned answers; a test then calls `router`, `routerByStatus` or `routerWithPinCode`
 * and reads the result. The tables vary the profile and the answers, while the single tests cover
 * order and time: a sign-out in the middle of a request, a lost connection, an answer that never
 * comes. Store and navigation are shared modules, so each test calls `begin` before anything else.
 */
import { act, waitFor } from '@testing-library/react';

import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login, setIsFirstAuthPinCodeDisable } from '@/store/auth/authSlice';
import { setPassportPhoto, setRentIsGoing, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';

import { logout } from './logout';
import { router } from './router';
import { routerByStatus } from './routerByStatus';
import { routerWithPinCode } from './routerWithPinCode';

/**
 * Registered and with a bound card, so nothing stands between this customer and their rents. The
 * cases spread it and change just the field they are about.
 */
const person = { status: 4, last_id: 1, email: 'a@b.ru', ucsinfo: [{ bindingId: '1' }] };
/**
 * The `org` record is what sends `router` to `legalEntitiesInitialize`; with the type 'org' alone
 * the customer goes through `navigateByStatus` like a person.
 */
const company = { ...person, type: 'org', org: { status: 9 } };
/**
 * The status is wrapped in a list because the routing reads `status_session[0]`.
 */
const rent = (vehicle_id: number, status: string, type_order = 'freedom') => ({
  vehicle_id,
  status_session: [status],
  type_order,
});
const photo = { name: 'a.jpg', path: '/a.jpg', uri: 'blob:a', size: 4 };
/**
 * Here the status is a plain string, unlike in the list of active rents, and the car sits in an
 * object of its own.
 */
const driving = (status_session: string) => ({ status_session, vehicle: { last_id: 7 } });

const getOpenRoute = () => NavigationService.getState()?.routes.at(-1);

/** A signed-in customer before a backend that knows their profile, their bills and their rents. */
function begin(profile: object | undefined, answers: object = {}) {
  hideScreens();
  // The answers of a test are spread last and so replace the defaults. Without a profile,
  // 'client/profile' gets no answer here at all. Car 7 starts out in hand with its rent going, so
  // a case that expects '' or false proves that the routing has cleared it.
  return renderScreen('Init', {
    answers: {
      'client/deviceToken': { status: 'ok' },
      ...(profile && { 'client/profile': profile }),
      'completion/getEndSessionDebt': [],
      'driving/getActiveDrivings': [],
      ...answers,
    },
    actions: [login({ accessToken: 'token' }), setVehicleID(7), setRentIsGoing()],
  });
}

const rents = (...list: object[]) => ({ 'driving/getActiveDrivings': list });

// Each row holds the case, the profile, the answers, the open routes from the bottom up and, if it
// matters, a part of the stored profile. With several rents, car 7 decides: when it is STARTED or
// CREATED its own page opens, in any other state the list does. A single rent in DELIVERY has no
// page, so the customer lands at home, yet its car 8 is kept.
test.each<[string, object, object, string[], object?]>([
  ['an unknown status', { ...person, status: 99 }, {}, ['HomeDrawer']],
  ['no rent', person, {}, ['HomeDrawer'], { vehicleID: '', isRentGoing: false }],
  [
    'a rent that waits',
    person,
    rents(rent(8, 'WAIT_START')),
    ['RentStart'],
    { vehicleID: 8, isRentWait: true },
  ],
  [
    'a rent on its way',
    person,
    rents(rent(8, 'DELIVERY')),
    ['HomeDrawer'],
    { vehicleID: 8, isRentGoing: false },
  ],
  [
    'several rents, one of them in hand',
    person,
    rents(rent(8, 'CREATED'), rent(7, 'STARTED')),
    ['RentGoing'],
  ],
  [
    'several rents, the one in hand being taken',
    person,
    rents(rent(8, 'STARTED'), rent(7, 'CHECKING')),
    ['HomeDrawer', 'SwitchDrivingList'],
  ],
  [
    'several rents, the one in hand booked',
    person,
    rents(rent(8, 'STARTED'), rent(7, 'CREATED')),
    ['RentStart'],
  ],
  [
    'several rents, the one in hand waiting',
    person,
    rents(rent(8, 'STARTED'), rent(7, 'WAIT_START')),
    ['HomeDrawer', 'SwitchDrivingList'],
  ],
  [
    'several rents, none in hand',
    person,
    rents(rent(8, 'STARTED'), rent(9, 'STARTED')),
    ['HomeDrawer', 'SwitchDrivingList'],
  ],
  [
    'rents that nobody can tell',
    person,
    { 'driving/getActiveDrivings': 'nonsense' },
    ['HomeDrawer'],
    { vehicleID: 7, isRentGoing: true },
  ],
  [
    'a look at the registration of companies behind them',
    { ...person, type: 'org' },
    rents(rent(8, 'STARTED')),
    ['RentGoing'],
    { vehicleID: 8, isRentGoing: true },
  ],
  ['a company without a contract', { ...company, org: { status: 1 } }, {}, ['HomeDrawer']],
  [
    'a company whose rent waits',
    company,
    { ...rents(rent(7, 'WAIT_START')), 'driving/getDriving': driving('WAIT_START') },
    ['RentStart'],
    { isRentWait: true },
  ],
  [
    'a company whose rent has just ended',
    company,
    { ...rents(rent(7, 'STARTED')), 'driving/getDriving': { message: 'session_not_found' } },
    ['HomeDrawer'],
    { vehicleID: '' },
  ],
  [
    'a company with private rents only',
    company,
    { ...rents(rent(7, 'WAIT_PROLONG'), rent(8, 'STARTED')), 'driving/getDriving': driving('WAIT_PROLONG') },
    ['HomeDrawer', 'SwitchDrivingList'],
  ],
  [
    'a company and the unpaid bill of a private rent',
    company,
    { 'completion/getEndSessionDebt': [{ type: 'END_FREEDOM', session_id: 'S', total_price: 500 }] },
    ['BillLogicFreedom'],
  ],
  [
    'a company whose car is being taken while another is driven',
    company,
    {
      ...rents(rent(7, 'CHECKING', 'freedom_organization'), rent(8, 'STARTED')),
      'driving/getDriving': driving('CHECKING'),
    },
    ['HomeDrawer', 'SwitchDrivingList'],
  ],
])('the start of a customer with %s', async (_case, profile, answers, expected, stored = {}) => {
  await begin(profile, answers);
  await act(() => router(true));
  expect(getOpenRoutes()).toEqual(expected);
  // Only the named fields are compared; the default `{}` accepts whatever is stored.
  expect(store.getState().profile).toMatchObject(stored);
});

// The amount comes as the string '32900' here: subtracting the fine of 0 makes it a number, and
// `openBill` turns it into a string again.
test.each([
  [
    'END_FREEDOM',
    { total_price: 500, session_id: 'S' },
    { price: 500, sessionID: 'S', chargeCancelFine: 0, chargeMileage: 0 },
  ],
  [
    'DEBT_CANCEL_RENT',
    { session_id: 'S', debt_cancel: { vehicle_price: '32900', fine: 0 } },
    { sessionID: 'S', refund: '32900', fine: null, totalPrice: '32900', isDebt: true },
  ],
])('a bill of the kind %s comes before everything else', async (type, bill, params) => {
  // There is no card and a rent is going, so each of these would open a screen of its own if the
  // bill did not come first.
  await begin(
    { ...person, ucsinfo: [] },
    { 'completion/getEndSessionDebt': [{ type, ...bill }], ...rents(rent(7, 'STARTED')) },
  );
  await act(() => router(true));
  // The lists must be equally long, so this also proves that nothing lies below the bill.
  expect(NavigationService.getState()?.routes).toMatchObject([{ params }]);
});

test.each([
  [
    'who has closed the application while looking at the registration of companies is a person again',
    '',
    ['person'],
  ],
  ['who drives a company’s car without being one goes on doing so', 7, []],
] as const)('%s', async (_case, vehicleID, types) => {
  // The type is 'org' but the record is missing, which leaves the car in hand to tell the two
  // cases apart.
  const { sent } = await begin({ ...person, type: 'org' });
  store.dispatch(setVehicleID(vehicleID));
  await act(() => router(true));
  // Collects the type from each 'client/setType' request; an empty list means that none was sent.
  expect(sent.flatMap(({ method, params }) => (method === 'client/setType' ? params.type : []))).toEqual(
    types,
  );
});

// `begin` sets no PIN, so there is none to ask for, although the customer has a token.
test('who has closed the application before the new PIN was there has none switched on', async () => {
  await begin(person);
  store.dispatch(setIsFirstAuthPinCodeDisable()); // the offer has been seen
  // This call is also what turns the switch off, so it has to run before the store is read.
  expect(routerWithPinCode()).toBe(false);
  expect(store.getState().auth.isAuthWithPinCodeEnable).toBe(false);
});

// Status 2 goes through the document check in `navigateByStatus`, which clears the photos. With
// status 3 they are still needed and must survive the start.
test.each([
  ['that are being checked are forgotten, though their answer never came', 2, null],
  ['that have passed the check are forgotten as well', 4, null],
  ['that are still to be sent stay', 3, photo],
])('photos %s', async (_case, status, expected) => {
  await begin({ ...person, status });
  store.dispatch(setPassportPhoto(photo));
  await act(() => router(true));
  expect(store.getState().profile.userVerificationPhotos.passportPhoto).toEqual(expected);
});

// The answer is held back until one customer has left and another has signed in. Applied then, the
// rent of car 8 would open "RentGoing" for the wrong person.
test('what comes for a customer who has gone leads the next one nowhere', async () => {
  const answer = Promise.withResolvers();
  const { sent } = await begin(person, { 'driving/getActiveDrivings': () => answer.promise });
  // Not awaited yet: it cannot finish before `answer` is resolved below.
  const routing = router(true);
  // The sign-out must fall into the wait for the rents. Any earlier, `router` would stop at its
  // check after the profile, and the later one would go untested.
  await waitFor(() => expect(sent.map(({ method }) => method)).toContain('driving/getActiveDrivings'));
  act(() => logout());
  store.dispatch(login({ accessToken: 'next' }));
  answer.resolve([rent(8, 'STARTED')]);
  await act(() => routing);
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);
  expect(store.getState().profile.vehicleID).toBe('');
});

// Both the token and its refresh are refused. `router` must then notice the sign-out after loading
// the profile and stop, which the absence of a request for rents proves.
test('a customer whose session has ended goes on as a guest', async () => {
  const tokenLost = refusal(401, 'Access denied! Token not found!');
  const { sent } = await begin(undefined, {
    'client/deviceToken': tokenLost,
    'client/profile': tokenLost,
    'auth/refresh': Response.json({ error: 'expired' }, { status: 401 }),
  });
  await act(() => router(true));
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);
  expect(store.getState().profile.origin).toEqual({});
  expect(sent.map(({ method }) => method)).not.toContain('driving/getActiveDrivings');
});

// Runs after a failed test too, so that neither a stopped clock nor a missing network reaches the
// next one.
afterEach(() => {
  jest.useRealTimers();
  phone.network.online();
});

describe('after a sign-in on the way to something', () => {
  // One shared function, because functions are equal only when they are the same: the comparison
  // of `onSuccess` proves that this very continuation was handed on.
  const goOn = () => NavigationService.navigate('RentModelList');

  // A row may end with the parameters expected on the top route. The blocked customer gets
  // "KYCFail" while the profile is loaded, and `routerByStatus` then leaves out
  // `navigateByStatus`, so the screen is not opened twice.
  test.each<[string, object | undefined, string, object?]>([
    ['a registered customer gets there', person, 'RentModelList'],
    ['a new one registers first', { ...person, status: 1 }, 'KYCPassport', { onSuccess: goOn }],
    [
      'one without a card binds it first',
      { ...person, status: 2, ucsinfo: [] },
      'KYCCardValidation',
      { email: 'a@b.ru', onSuccess: goOn },
    ],
    ['one who is being checked waits', { ...person, status: 2 }, 'KYCWait', { onSuccess: goOn }],
    ['a blocked one is told so, once', refusal(401, 'user_blocked'), 'KYCFail'],
    ['one whom the backend does not know is told so too', refusal(401, 'User not found!'), 'KYCFail'],
    ['one whose profile does not come may try again', undefined, 'AuthError'],
    ['an unknown status leads back', { ...person, status: 99 }, 'HomeDrawer'],
  ])('%s', async (_case, profile, expected, params = {}) => {
    await begin(profile);
    // Puts the spinner into the stack beside the home page; it must be gone afterwards, whichever
    // way was taken.
    act(() => NavigationService.resetRoot('HomeDrawer', undefined, [{ name: 'Init' }]));
    await act(() => routerByStatus(goOn));

    // The set folds the two names into one when the customer is expected to end at home.
    expect(getOpenRoutes()).toEqual([...new Set(['HomeDrawer', expected])]);
    expect(getOpenRoute()?.params ?? {}).toEqual(params);
  });

  test('nobody waits for ever when the connection is lost', async () => {
    await begin(person);
    act(() => NavigationService.resetRoot('HomeDrawer', undefined, [{ name: 'Init' }]));
    // The clock is replaced only after `begin` has finished in real time; from here on it moves
    // just as far as the test tells it.
    jest.useFakeTimers();
    phone.network.offline();
    // Awaiting this would hang, since its timers fire only when the clock is moved below.
    void routerByStatus(goOn);
    // Offline, `withinTime` gives up after 5 s, well within these 30.
    await act(() => jest.advanceTimersByTimeAsync(30_000));
    expect(getOpenRoutes()).toEqual(['HomeDrawer', 'AuthError']);
  });

  test('a promotion that never comes keeps nobody from going on', async () => {
    // The profile needs 300 ms and the promotion never settles. Online, `withinTime` waits 5 + 20
    // = 25 s at most, so 30 s are enough to see the customer go on.
    await begin(person, {
      'client/profile': () => sleep(300).then(() => person),
      'client/promotion': () => new Promise(() => undefined),
    });
    act(() => NavigationService.resetRoot('HomeDrawer', undefined, [{ name: 'Init' }]));
    jest.useFakeTimers();
    void routerByStatus(goOn);
    await act(() => jest.advanceTimersByTimeAsync(30_000));
    expect(getOpenRoutes()).toEqual(['HomeDrawer', 'RentModelList']);
  });

  // The rejection passes through `navigateByStatus` and `withinTime` into the catch of
  // `routerByStatus`, which logs it and calls `logout`, as nobody has signed out before.
  test('a way that breaks signs the customer out', async () => {
    await begin(person);
    await act(() => routerByStatus(() => Promise.reject(new Error('broken'))));
    expect(store.getState().auth.isAuthorized).toBe(false);
    expect(getOpenRoutes()).toEqual(['HomeDrawer']);
  });
});
