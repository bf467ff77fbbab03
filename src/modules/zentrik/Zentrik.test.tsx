/*
 * Runs the digital key against a real store, prepared answers and fake timers, and checks which
 * commands leave the phone and what the customer is told. Each test renders the key of car A with
 * the state in parked, presses buttons by their label and moves the clock. Car reports come in
 * either by a direct dispatch or through the lastEvents answer. Two spans recur: 8 seconds in
 * which a new command is turned away, and 40 seconds of waiting for a silent car.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { answerWith } from '@/api/testing/answerWith';
import { loseConnection } from '@/api/testing/loseConnection';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { startStore } from '@/store/testing/startStore';
import { setSensors, setVehicle } from '@/store/zentrik/zentrikSlice';
import type { SensorsData } from '@/store/zentrik/zentrikSlice';
import { alert } from '@platform/alert';
import { toast } from '@platform/toast';

import { CarEventsListener } from './CarEventsListener';
import { readSensors } from './readSensors';
import { Zentrik } from './Zentrik';

/**
 * Both spies live as long as the module and show nothing; the tests read their recorded calls.
 */
const showAlert = jest.spyOn(alert, 'show').mockImplementation(() => undefined);
const showToast = jest.spyOn(toast, 'showLong').mockImplementation(() => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  // Without this, calls from the test before would be counted in the next one.
  showAlert.mockClear();
  showToast.mockClear();
});
afterEach(() => {
  // Done here as well as in the test itself: one that fails while offline would leave the later
  // ones without a network.
  phone.network.online();
  jest.useRealTimers();
});

/**
 * The cast allows a vehicle with nothing but its sim_id, which is enough to tell one car from
 * another.
 */
const car = (sim_id: string) => setVehicle({ sim_id } as Parameters<typeof setVehicle>[0]);
/**
 * The timestamp 100 is the mark for what counts as news: a report that keeps it is the same
 * message as before, while 110 or 120 is a later one.
 */
const parked: SensorsData = {
  mileage: 15000,
  fuel: 41,
  voltage: 12.6,
  lastMessageTimestamp: 100,
  isDoorsOpen: false,
  isTrunkOpen: false,
  isEngineStarted: false,
};

type Store = ReturnType<typeof startStore>;
const MANAGE = 'mta/manage/';

/** Shows the open key of car A, and what is sent to cars. */
function openKey(answers: Record<string, unknown>) {
  const store = startStore();
  const sent = answerWith(answers);
  store.dispatch(car('A'));
  store.dispatch(setSensors(parked));
  const position = { get: () => 1 } as Parameters<typeof Zentrik>[0]['animatedIndex'];
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <Zentrik isOpen animatedIndex={position} switchBottomSheet={() => undefined} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  return {
    store,
    // Keeps commands and drops the other requests: 'mta/manage/door/open/A' becomes 'door/open/A',
    // while 'mta/car/lastEvents' yields an empty array that flatMap removes.
    getSent: () =>
      sent.flatMap(({ method }) => (method.startsWith(MANAGE) ? method.slice(MANAGE.length) : [])),
    // The change is laid over parked and not over the last report, so fields left out return to
    // their parked values. A report of a timestamp alone therefore says that the doors are closed.
    report: (change: Partial<SensorsData>) =>
      act(() => void store.dispatch(setSensors({ ...parked, ...change }))),
  };
}
/**
 * The async form lets promises settle between timers. Hence wait(0) has a use: it delivers answers
 * without moving the clock.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const find = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.click(find(name));
/**
 * One button speaks for the whole key, since a command in progress disables them together.
 */
const isFree = () => find('open_doors').getAttribute('aria-disabled') !== 'true';

test('doors are opened once, and only what the car reports afterwards ends that', async () => {
  const { getSent, report } = openKey({ 'mta/manage/door/open/A': {} });
  press('open_doors');
  press('open_doors');
  await wait(1);
  press('close_doors');
  // Three presses, one request: the second came in the same instant, the third before the car had
  // confirmed.
  expect(getSent()).toEqual(['door/open/A']);

  // Takes the clock past the 8 seconds, so from here on only the missing report keeps the key
  // busy.
  await wait(8);
  report({ mileage: 15001 }); // the same message as before
  expect(isFree()).toBe(false);
  report({ lastMessageTimestamp: 120, isDoorsOpen: true });
  expect(isFree()).toBe(true);
  expect(find('open_doors').getAttribute('aria-selected')).toBe('true');
  expect(showAlert).not.toHaveBeenCalled();
});

test('a car that has just obeyed is left in peace for 8 seconds', async () => {
  const { getSent, report } = openKey({ 'mta/manage/door/open/A': {}, 'mta/manage/door/close/A': {} });
  press('open_doors');
  await wait(1);
  report({ lastMessageTimestamp: 120, isDoorsOpen: true });
  press('close_doors');
  await wait(0);
  // One toast for the opening and one for the press that came too early.
  expect(showToast.mock.calls).toEqual([['open_door_processes'], ['open_door_processes']]);
  expect(getSent()).toEqual(['door/open/A']);

  // By now 9 seconds have gone by since the first command.
  await wait(8);
  press('close_doors');
  await wait(0);
  expect(getSent()).toEqual(['door/open/A', 'door/close/A']);
});

// Each row gives the answer, the message expected and the number of seconds until a second press
// is sent.
test.each([
  ['the car refuses', { error: 'Refused' }, 'retry_manage_car', 0],
  ['the car has not taken in time', { error: 'Timeout command send' }, 'car_may_still_obey', 8],
  ['is lost on the way', loseConnection, 'car_may_still_obey', 40],
  ['is never answered', () => new Promise(() => undefined), 'car_may_still_obey', 40],
])(
  'a command that %s may be repeated when the car can’t obey any more',
  async (_case, answer, message, time) => {
    const { getSent, report } = openKey({ 'mta/manage/door/close/A': answer });
    // The parked doors are closed already; they are opened here so that the command has something
    // to change.
    report({ isDoorsOpen: true });
    press('close_doors');
    await wait(0);
    let seconds = 0;
    // Presses once a second until a second request goes out. A refusal ends this at 0, a timeout
    // at 8; a key that never comes free would stop at 60 and fail the comparison below.
    for (; seconds < 60; seconds++) {
      press('close_doors');
      await wait(0);
      if (getSent().length > 1) break;
      await wait(1);
    }
    expect(seconds).toBe(time);
    // Only the first alert is checked, because the repeated command gets the same answer and may
    // add its own.
    expect(showAlert.mock.calls[0]).toEqual([expect.objectContaining({ message })]);
  },
);

test('after a refusal the key is free at once, however long it takes to look up the rent', async () => {
  const { getSent } = openKey({
    'mta/manage/door/close/A': { error: 'Refused' },
    'driving/getDriving': () => new Promise(() => undefined),
  });
  // The lookup of the rent never ends, so the second round succeeds only if the key doesn't wait
  // for it.
  for (let count = 1; count <= 2; count++) {
    press('close_doors');
    await wait(0);
    expect(getSent()).toHaveLength(count);
  }
});

test('a command whose answer was lost ends when the car has reported', async () => {
  const { report } = openKey({ 'mta/manage/door/open/A': loseConnection });
  press('open_doors');
  await wait(1);
  // With the answer lost, a report is the only thing that can end the command, and it has to be a
  // newer one.
  report({ mileage: 15001 }); // the same message as before
  expect(isFree()).toBe(false);
  report({ lastMessageTimestamp: 140, isDoorsOpen: true });
  expect(isFree()).toBe(true);
  expect(screen.getByText('doors_are_open')).toBeTruthy();
});

test('a failure that takes long to explain is not told after the next command', async () => {
  const rent = Promise.withResolvers();
  // Taken in turn: the first press is refused, the second accepted.
  const answers = [{ error: 'Refused' }, {}];
  openKey({ 'mta/manage/door/close/A': () => answers.shift(), 'driving/getDriving': () => rent.promise });
  press('close_doors');
  await wait(0);
  press('close_doors');
  await wait(1);
  // The explanation of the refusal can be finished only now, when the second command has already
  // gone out, and has to be dropped.
  rent.resolve({ _id: 'rent' });
  await wait(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a command that the service has given up is no failure once the car has obeyed', async () => {
  // In these events 0 stands for open doors and 1 for closed ones. The timestamp 120 is later than
  // the parked 100, so it counts as proof that the car obeyed.
  const event = { lastMessageTimestamp: 120, ssc_carClosed_factory_control_panel: 0 };
  openKey({
    'mta/manage/door/open/A': { error: 'Timeout command send' },
    'mta/car/lastEvents': [{ event }],
  });
  press('open_doors');
  await wait(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('without a network nothing is sent, not later either', async () => {
  const { getSent } = openKey({ 'mta/manage/door/open/A': {} });
  phone.network.offline();
  press('open_doors');
  await wait(5);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showToast).not.toHaveBeenCalled(); // no door is opening
  phone.network.online();
  // Longer than the 40-second wait, so a command that was merely put off would have shown up.
  await wait(60);
  expect(getSent()).toEqual([]);
});

test('a silent car is waited for 40 seconds, and the customer is told', async () => {
  openKey({ 'mta/manage/door/open/A': {} });
  press('open_doors');
  // Lets the answer arrive before the clock moves. The next two waits then stand on either side of
  // the limit, at 39 and 41 seconds.
  await wait(0);
  await wait(39);
  expect(isFree()).toBe(false);
  await wait(2);
  expect(isFree()).toBe(true);
  expect(showAlert.mock.calls).toEqual([[expect.objectContaining({ message: 'car_has_not_confirmed' })]]);
});

test.each([
  ['came', {}],
  ['was lost on its way back', loseConnection],
])(
  'who locks the phone is not told that a car was silent when it was not: the answer %s',
  async (_case, answer) => {
    // No report is dispatched in this test. The key has to ask for the last events itself before
    // it calls the car silent, and there it finds the doors open.
    const event = { lastMessageTimestamp: 120, ssc_carClosed_factory_control_panel: 0 };
    openKey({ 'mta/manage/door/open/A': answer, 'mta/car/lastEvents': [{ event }] });
    press('open_doors');
    await wait(41); // nobody else has asked the car meanwhile
    expect(isFree()).toBe(true);
    expect(showAlert).not.toHaveBeenCalled();
  },
);

describe('doors that were told to close', () => {
  const open = { lastMessageTimestamp: 120, ssc_carClosed_factory_control_panel: 0 };
  const closed = { ...open, ssc_carClosed_factory_control_panel: 1 };

  // The check must outlive the page and the choice of car: each row ends with the same single
  // alert.
  test.each([
    ['stays', () => undefined],
    ['turns to another car', (store: Store) => store.dispatch(car('B'))],
    ['leaves the page', () => cleanup()],
  ])('and are open after 40 seconds are told of once to who %s', async (_case, leave) => {
    const { store, report } = openKey({
      'mta/manage/door/close/A': {},
      'mta/car/lastEvents': [{ event: open }],
    });
    press('close_doors');
    await wait(0);
    await wait(9);
    // A later message that still shows open doors frees the key but doesn't settle whether they
    // will close.
    report({ lastMessageTimestamp: 110, isDoorsOpen: true }); // sent before the press, or a door stands ajar
    expect(isFree()).toBe(true);
    press('close_doors');
    await wait(1);
    act(() => void leave(store));
    await wait(38);
    // This is 48 seconds after the first press and 39 after the second. The first wait ran out
    // without an alert, because the second press had taken its place.
    expect(showAlert).not.toHaveBeenCalled();
    await wait(20);
    expect(showAlert.mock.calls).toEqual([[expect.objectContaining({ message: 'car_has_not_confirmed' })]]);
  });

  // The same beginning as above, but each row brings a reason to keep quiet: new facts, no
  // customer, or the opposite wish.
  test.each([
    ['the car has closed them since', closed, () => undefined],
    ['the customer has signed out', open, (store: Store) => store.dispatch(logoutAndClearStore())],
    ['the customer wants them open again', open, () => press('open_doors')],
  ])('are not spoken of once %s', async (_case, event, change) => {
    const { store, report } = openKey({
      'mta/manage/door/close/A': {},
      'mta/manage/door/open/A': {},
      'mta/car/lastEvents': [{ event }],
    });
    press('close_doors');
    await wait(0);
    await wait(9);
    report({ lastMessageTimestamp: 110, isDoorsOpen: true });
    act(() => void change(store));
    // Well past the 40 seconds, so an alert that was only delayed would be caught.
    await wait(60);
    expect(showAlert).not.toHaveBeenCalled();
  });
});

test('the closed doors of another car do not answer for the one that was left', async () => {
  const answer = Promise.withResolvers();
  const { store, report } = openKey({ 'mta/manage/door/close/A': () => answer.promise });
  press('close_doors');
  await wait(1);
  act(() => void store.dispatch(car('B')));
  // This report now belongs to car B and says closed, which is just what car A was told to do. It
  // must not pass for A's confirmation, so the lost answer still raises the alert.
  report({ lastMessageTimestamp: 300 });
  answer.reject(new TypeError('Failed to fetch'));
  await wait(1);
  expect(showAlert.mock.calls).toEqual([[expect.objectContaining({ message: 'car_may_still_obey' })]]);
});

test('the key of another car begins anew, and knows nothing of the one before', async () => {
  const { store, getSent } = openKey({ 'mta/manage/door/open/A': {}, 'mta/manage/door/open/B': {} });
  press('open_doors');
  await wait(1);
  act(() => void store.dispatch(car('B')));
  // The command to A is still unconfirmed, but it doesn't hold up B.
  expect(isFree()).toBe(true);
  expect(find('close_doors').getAttribute('aria-selected')).toBe('false'); // nobody knows yet
  press('open_doors');
  await wait(1);
  expect(getSent()).toEqual(['door/open/A', 'door/open/B']);
});

test('a report that comes after the customer has turned to another car is dropped', async () => {
  const store = startStore();
  // Shows how an event is read: a timestamp of 0 gives way to unixtime 7, a voltage of 125 becomes
  // 12.5, and an engine speed of 800 means started. Missing fuel counts as 0, while a missing lock
  // leaves the doors undefined.
  const event = { lastMessageTimestamp: 0, unixtime: 7, voltage_onboart: 125, speed_engine: 800 };
  answerWith({
    'mta/car/lastEvents': async ({ sim_id: [simId] }: { sim_id: string[] }) => {
      // The answer for A takes 3 seconds and the switch comes after 1, so it arrives when B is
      // already in hand.
      if (simId === 'A') await new Promise((go) => setTimeout(go, 3000));
      return [{ event: { ...event, mileage: simId === 'A' ? 1 : 2 } }];
    },
  });
  const show = (simID: string) => (
    <Provider store={store}>
      <CarEventsListener simID={simID} />
    </Provider>
  );
  store.dispatch(car('A'));
  const { rerender } = render(show('A'));
  await wait(1);
  act(() => void store.dispatch(car('B')));
  rerender(show('B'));
  // Ends 6 seconds after the start, when both answers are in. Mileage 2 shows that B's was kept.
  await wait(5);
  expect(store.getState().zentrikReducer.sensors).toEqual({
    mileage: 2,
    fuel: 0,
    voltage: 12.5,
    lastMessageTimestamp: 7,
    isDoorsOpen: undefined,
    isTrunkOpen: false,
    isEngineStarted: true,
  });
});

test('what is known of a car stays in sight when a question is lost', async () => {
  const { store } = openKey({ 'mta/car/lastEvents': loseConnection });
  // The engine runs here, unlike in parked, so a reset to unknown would change the button's label.
  act(() => void store.dispatch(setSensors({ ...parked, isEngineStarted: true })));
  await act(() => store.dispatch(readSensors('A')));
  expect(screen.getByText('41 liters_short')).toBeTruthy();
  // Who wants to stop the engine must not start it.
  expect(find('press_and_hold_1_second_to_shutdown_engine')).toBeTruthy();
});

test('a report that doesn’t name the lock says nothing about the doors', async () => {
  const { store } = openKey({ 'mta/car/lastEvents': [{ event: { unixtime: 120 } }] });
  expect(screen.getByText('doors_are_closed')).toBeTruthy();
  // The event has a newer time but no lock. The doors turn unknown instead of keeping the old
  // 'closed', and the closing button loses its selected state.
  await act(() => store.dispatch(readSensors('A')));
  expect(screen.queryByText('doors_are_closed')).toBeNull();
  expect(find('close_doors').getAttribute('aria-selected')).toBe('false');
});
