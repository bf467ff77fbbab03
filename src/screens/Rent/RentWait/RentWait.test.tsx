/*
 * Opens the booking page against made-up answers of the service and checks what the customer can
 * do there: take the car, go to another rent, or cancel. Each test begins with open, then presses
 * buttons or moves time and reads the result from the page, the open routes or the requests sent.
 * Where an answer has to change midway or be held back, it is a function over local variables or a
 * promise that the test resolves itself. Times are mostly relative to now, and written by the
 * dealership's clock.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import { answerWith } from '@/api/testing/answerWith';
import { loseConnection } from '@/api/testing/loseConnection';
import { cityClock } from '@/base/days';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setAvailableRegions } from '@/store/appState/appStateSlice';
import { setUserTimezone, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';
import { browserPhone } from '@platform/browserPhone';

/** Hours from UTC at the dealership. */
const TIME_ZONE = 5;
/**
 * The city's name is the one that the dealer in open gives, which ties the booking to this time
 * zone.
 */
const regions = [
  {
    name: 'russia',
    cities: [
      { name: 'ekaterinburg', timeZone: TIME_ZONE, loc: { coordinates: [60.6, 56.8] as [number, number] } },
    ],
  },
];
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000);
/**
 * The service tells time in seconds, hence the division by 1000. The argument sets its clock ahead
 * of the phone's by that many minutes.
 */
const nowOfServer = (minutes = 0) => ({ type_order: 'freedom', now: inMinutes(minutes).getTime() / 1000 });

/**
 * By default the rent began a minute ago and ends in about 69 days. The session given is merged
 * into the default one field by field, whereas an entry in answers replaces the whole answer of
 * that method. The last argument is what the store knows of time zones beforehand.
 */
const open = (session: object, answers: object = {}, known: UnknownAction = setAvailableRegions(regions)) =>
  renderScreen('RentStart', {
    actions: [setVehicleID(7), known],
    answers: {
      'driving/getWaiting': {
        session: {
          type_order: 'freedom',
          status_session: 'CREATED',
          date_start: cityClock(TIME_ZONE, inMinutes(-1)),
          date_end: cityClock(TIME_ZONE, inMinutes(100_000)),
          ...session,
        },
        vehicle: { last_id: 7, model: 'Harlow', license: 'Н333ВХ799' },
        dealer: { city: 'ekaterinburg', address: '27 Lenin Avenue', workday: { start: '10:00', end: null } },
      },
      'driving/getDriving': nowOfServer(),
      'driving/cancelInfo': { fine: 0 },
      ...answers,
    },
  });

beforeEach(() => hideScreens(['RentStart']));

// Each row holds a name, changes to the session, changes to the answers and the buttons expected.
// A server 11 minutes ahead of the phone leaves no button at all, while a server that tells no
// time doesn't stand in the way.
test.each([
  ['has begun on the dealership’s clock', {}, {}, ['Take the car', 'Cancel subscription']],
  ['begins in a minute there', { date_start: cityClock(TIME_ZONE, inMinutes(1)) }, {}, ['Cancel']],
  ['of a company has begun', { type_order: 'freedom_organization' }, {}, ['Take the car']],
  ['may have begun, but the phone’s clock is wrong', {}, { 'driving/getDriving': nowOfServer(11) }, []],
  [
    'has begun, and the server’s time is unknown',
    {},
    { 'driving/getDriving': {} },
    ['Take the car', 'Cancel subscription'],
  ],
])('a rent that %s', async (_case, session, answers, buttons) => {
  await open(session, answers);
  // Waits for the loaded page; the checks for absent things below would pass on an empty one.
  expect(await screen.findByText('27 Lenin Avenue')).toBeTruthy();
  expect(screen.queryByText(/^You can pick up/)).toBeNull(); // nobody knows until when
  const all = ['Take the car', 'Cancel subscription', 'Cancel'];
  // A name given as text has to match in full, so "Cancel" doesn't find "Cancel subscription". The
  // filter keeps the order of the list, and the expected buttons follow it.
  expect(all.filter((name) => screen.queryByRole('button', { name }))).toEqual(buttons);
  expect(Boolean(screen.queryByText(/check the date and time/))).toBe(buttons.length === 0);
});

/**
 * A rent of another vehicle that is already being driven; several tests add it to the list.
 */
const otherRent = { vehicle_id: 8, status_session: ['STARTED'] };

// The last two columns are the routes expected at the end and whether the customer is told of a
// failure.
test.each([
  ['the car is open', 'CHECKING', [], ['RentDamages'], false],
  [
    'the car is open, and another one is driven',
    'CHECKING',
    [otherRent],
    ['HomeDrawer', 'SwitchDrivingList', 'RentDamages'],
    false,
  ],
  ['it is not', 'CREATED', [], ['RentStart'], true],
])(
  'an unlocking whose answer is lost is looked up: %s',
  async (_case, status_session, others, routes, isFailure) => {
    let driving = {};
    await open(
      {},
      {
        'driving/getActiveDrivings': [{ vehicle_id: 7, status_session: ['CREATED'] }, ...others],
        'driving/getDriving': () => driving,
        'driving/checkVehicle': () => {
          // The car's state changes before the connection is lost, as when the command arrived and
          // only its answer didn't. The page can learn of it only by asking again.
          driving = { status_session };
          return loseConnection();
        },
      },
    );
    await press('Take the car');
    await press('Continue');
    const isToldFailure = () => Boolean(screen.queryByText('No connection to the car'));
    // Both are compared in one go, so that a route reached together with a false report of failure
    // doesn't pass.
    await waitFor(() => expect([getOpenRoutes(), isToldFailure()]).toEqual([routes, isFailure]));
  },
);

test('beside another rent, the inspection of a car that is open already has a way back', async () => {
  await open(
    {},
    {
      'driving/getDriving': { status_session: 'CHECKING' },
      'driving/getActiveDrivings': [{ vehicle_id: 7, status_session: ['CHECKING'] }, otherRent],
    },
  );
  // Nothing is pressed here: the state of the car alone leads on. With no other rent in the list,
  // the screens below RentDamages wouldn't be there.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer', 'SwitchDrivingList', 'RentDamages']));
});

describe('while the customer looks at the page', () => {
  // Put back here rather than in the tests, so that a failed one doesn't leave its false clock to
  // the next.
  afterEach(() => jest.useRealTimers());

  test.each([
    ['is lost, for two minutes', loseConnection, true],
    ['is a no, not at all', { code: 409 }, false],
  ])('a car is asked for again when the answer to its unlocking %s', async (_case, answer, isAsked) => {
    const { sent } = await open({}, { 'driving/checkVehicle': answer });
    await press('Take the car');
    // The clock is replaced only after the page has loaded and the first button has been pressed,
    // so the seconds below are counted from the click on "Continue".
    jest.useFakeTimers();
    fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
    const countQuestions = async (seconds: number) => {
      // Emptied in place: the requests are gathered in this very array, and each count has to
      // start from nothing.
      sent.length = 0;
      // The async form lets promises settle between timers, so that a question asked after an
      // answer is counted too.
      await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
      return sent.filter(({ method }) => method === 'driving/getWaiting').length;
    };
    expect((await countQuestions(60)) > 0).toBe(isAsked);
    // This brings the time to 130 seconds, past the two minutes, so the last count has to be 0 in
    // both cases.
    await countQuestions(70);
    expect(await countQuestions(60)).toBe(0);
  });

  test('the start comes, whose hour is named on its day', async () => {
    // 08:55 in UTC is 13:55 at the dealership, five minutes before the start. The false clock also
    // runs along with the real one, which lets the waiting queries below come to an end.
    jest.useFakeTimers({
      now: Date.UTC(2026, 2, 10, 8, 55),
      doNotFake: ['performance'],
      advanceTimers: true,
    });
    // The Z is not to be taken at its word: the hour is that of the dealership, so the rent starts
    // at 14:00 there, which is 09:00 in UTC.
    await open({ date_start: '2026-03-10T14:00:00.000Z' });
    expect(await screen.findByRole('button', { name: /^10 March at 14:00/ })).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Take the car' })).toBeNull();
    // Six minutes lead to 14:01, just past the start, and the button has to appear without a press
    // or a return to the page.
    await act(() => jest.advanceTimersByTimeAsync(6 * 60_000));
    expect(screen.getByRole('button', { name: 'Take the car' })).toBeTruthy();
  });
});

test('a daily rent says when the car has to be back', async () => {
  // Here too the hour is the dealership's own: 10:00 stays 10:00 and isn't moved by the five hours
  // of the zone.
  await open({ type_order: 'country', date_end: '2030-01-02T10:00:00.000Z' });
  expect(await screen.findByText('Return the car by 2 January at 10:00')).toBeTruthy();
});

test('whoever waits for the next car gets to the present one', async () => {
  // The start is about a week away, so the present car is the only one to go to. The answer
  // depends on the vehicle asked for, since only number 8 is being driven.
  await open(
    { date_start: cityClock(TIME_ZONE, inMinutes(10_000)) },
    {
      'driving/getActiveDrivings': [{ vehicle_id: 7, status_session: ['CREATED'] }, otherRent],
      'driving/getDriving': ({ vehicle_id }: { vehicle_id: number }) => ({
        status_session: vehicle_id === 8 ? 'STARTED' : 'CREATED',
      }),
      'client/setType': {},
    },
  );
  expect(await screen.findByRole('button', { name: /Change/ })).toBeTruthy();
  await press('Go to your current car');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing']));
  // The open route doesn't tell whose rent it shows; the vehicle in the store, 7 at first, does.
  expect(store.getState().profile.vehicleID).toBe(8);
});

test('whoever drives the car already gets to it, and can’t move the start', async () => {
  const date_start = cityClock(TIME_ZONE, inMinutes(10_000));
  // The booking still waits for its start while the driving itself has started: that pair is what
  // opens the way to the car and takes away the change of the start.
  await open(
    { date_start, status_session: 'WAIT_PROLONGED_SESSION_START' },
    { 'driving/getDriving': { status_session: 'STARTED' } },
  );
  expect(await screen.findByRole('button', { name: 'Cancel' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Change/ })).toBeNull();
  await press('Go to the car');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing']));
});

test('a cancellation that fails can be tried again, and leads on once', async () => {
  // Read anew at each request, so the second attempt can get another answer than the first.
  let answer: unknown = loseConnection;
  await open({}, { 'driving/cancel': () => answer });
  await press('Cancel subscription');
  expect(await screen.findByText(/free of charge/)).toBeTruthy();
  // The page behind has a button of the same name, so the search is kept to the dialog.
  const dialog = within(screen.getByRole('dialog'));
  // Waits for a button that isn't busy: after the failed attempt it may still be pending for a
  // moment.
  const confirm = async () =>
    fireEvent.click(await dialog.findByRole('button', { name: 'Cancel subscription', busy: false }));
  await confirm();
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  answer = { _id_session: 'rent', reasons: ['long_way_to_dealer'], price: 30_000, fine: 1500 };
  await confirm();
  // The whole list is compared, so a second refund screen would fail the test.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentStart', 'SubscribeCancel']));
});

test('a look at a booking that is being cancelled keeps the way to the refund', async () => {
  // Set once the cancellation has been sent; calling it gives the answer, and until then the
  // request hangs.
  let finish: ((info: object) => void) | undefined;
  const answers: Record<string, unknown> = {
    'driving/cancel': () => new Promise((resolve) => (finish = resolve)),
  };
  await open({}, answers);
  await press('Cancel subscription');
  const dialog = within(await screen.findByRole('dialog'));
  fireEvent.click(await dialog.findByRole('button', { name: 'Cancel subscription', busy: false }));
  // The app may go to the background only after the request is out, or the test would check
  // another order of events.
  await waitFor(() => expect(finish).toBeDefined());

  // From now on the list of rents is empty, as if the booking were gone, while the cancellation
  // itself hasn't been answered yet.
  const sent = answerWith({ 'driving/getActiveDrivings': [] });
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  await waitFor(() => expect(sent.map(({ method }) => method)).toContain('driving/getActiveDrivings'));
  // Gives the page time to act on the empty list. Without the pause, a page that wrongly left the
  // booking could still pass.
  await act(() => sleep(100));
  act(() => finish?.({ _id_session: 'rent', reasons: [], price: 30_000, fine: 1500 }));
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentStart', 'SubscribeCancel']));
});

test('whose cancellation went through although its answer was lost is not kept at the booking', async () => {
  // Only the first question about the rents after the cancellation is held back; those before it
  // and those after it get an empty list at once.
  let tellRents: ((rents: []) => void) | undefined;
  let isSent = false;
  const { sent } = await open(
    {},
    {
      'driving/cancel': () => {
        isSent = true;
        return loseConnection();
      },
      'driving/getActiveDrivings': () =>
        !isSent || tellRents ? [] : new Promise((resolve) => (tellRents = resolve)),
    },
  );
  await press('Cancel subscription');
  const dialog = within(await screen.findByRole('dialog'));
  const confirm = await dialog.findByRole('button', { name: 'Cancel subscription', busy: false });
  fireEvent.click(confirm);
  // Once this is set, the cancellation has failed and the page is looking up what became of it,
  // which is the moment the second press has to hit.
  await waitFor(() => expect(tellRents).toBeDefined());
  fireEvent.click(confirm); // nobody knows yet what came of the first press
  act(() => tellRents?.([]));
  await waitFor(() => expect(getOpenRoutes()).not.toContain('RentStart'));
  // The second press must not have sent another cancellation.
  expect(sent.filter(({ method }) => method === 'driving/cancel')).toHaveLength(1);
});

// An empty list means that the booking is gone. One that still names vehicle 7 means that it
// stands, and the page has to keep what it shows.
test.each([
  ['was cancelled elsewhere', [], true],
  ['cannot be asked for now', [{ vehicle_id: 7 }], false],
])('a booking that %s', async (_case, rents, isGone) => {
  const answers: Record<string, unknown> = { 'driving/getActiveDrivings': rents };
  await open({}, answers);
  expect(await screen.findByText('27 Lenin Avenue')).toBeTruthy();
  answerWith(answers);
  // Going to the background and back counts as a return to the app, which makes the page look at
  // the booking again.
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  await waitFor(() => expect(Boolean(screen.queryByText('Subscription canceled'))).toBe(isGone));
  // When the booking stands, the wait above is over at once, so this pause leaves time for a late
  // change to show itself.
  await act(() => sleep(100));
  expect(Boolean(screen.queryByRole('button', { name: 'Take the car' }))).toBe(!isGone);
});

test('a booking that the service doesn’t know yet can be asked for again', async () => {
  // Empty means that the service answers null; once filled, it answers after 200 ms, long enough
  // for the loading state to be seen.
  const found: object[] = [];
  await open(
    {},
    {
      'driving/getWaiting': () => (found.length ? sleep(200).then(() => found[0]) : null),
      'driving/getActiveDrivings': [],
    },
  );
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // An empty list of rents alone must not read as a cancellation when the booking has never been
  // loaded.
  expect(screen.queryByText('Subscription canceled')).toBeNull();
  const session = { type_order: 'freedom', date_start: cityClock(TIME_ZONE), status_session: 'CREATED' };
  found.push({ session, dealer: { address: '27 Lenin Avenue' } });
  fireEvent.click(retry);
  // The button goes away as soon as the search begins, before the answer is there; the next check
  // relies on that gap.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
  expect(screen.queryByText('27 Lenin Avenue')).toBeNull(); // the customer sees that it is looked for
  expect(await screen.findByText('27 Lenin Avenue')).toBeTruthy();
});

test('nobody cancels by a fine that was asked for earlier', async () => {
  let tellFine: ((info: object) => void) | undefined;
  // The first opening is told 0. The variable is then set to a promise, so the second opening has
  // to wait.
  let fine: unknown = { fine: 0 };
  await open({}, { 'driving/cancelInfo': () => fine });
  await press('Cancel subscription');
  expect(await screen.findByText(/free of charge/)).toBeTruthy();
  await press('Close');

  fine = new Promise((resolve) => (tellFine = resolve));
  await press('Cancel subscription');
  const dialog = within(await screen.findByRole('dialog'));
  const confirm = dialog.getByRole('button', { name: 'Cancel subscription' });
  // If the fine of 0 were remembered from the first opening, the button would already be enabled
  // here.
  expect(confirm).toHaveProperty('disabled', true);
  act(() => tellFine?.({ fine: 1500 }));
  // The pattern takes any kind of space between the thousands, a non-breaking one included.
  expect(await dialog.findByText(/1\s500/)).toBeTruthy();
  expect(confirm).toHaveProperty('disabled', false);
});

test('a start that knows no cities yet goes by the clock of the last visit', async () => {
  // The time zone takes the place of the regions, so no city is there to look it up by. The start,
  // a minute ago by that clock, has to count as past.
  await open({}, {}, setUserTimezone(TIME_ZONE));
  expect(await screen.findByRole('button', { name: 'Take the car' })).toBeTruthy();
});
