/*
 * Runs the thunks of the store against prepared answers and checks the state that they leave
 * behind. `startStore` takes a table from request path to answer, where an answer is a plain
 * object or a function that gives one. A path that is absent from the table plays a call that
 * fails. Most cases are about what must not change: a lost, refused or overtaken answer may not
 * spoil what the store already knows.
 */
import { waitFor } from '@testing-library/react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { refusal } from '@/api/testing/refusal';
import { addDays, cityToday } from '@/base/days';
import { sleep } from '@packages/ui-kit/sleep';

import { setAvailableRegions } from './appState/appStateSlice';
import { getLocationUserCity } from './appState/getLocationUserCity';
import { getTimezoneUser } from './appState/getTimezoneUser';
import { login } from './auth/authSlice';
import { getGameStatus, getNewYearStatusAction } from './newYearGame/newYearGameActions';
import { newYearGameInitialState } from './newYearGame/newYearGameSlice';
import {
  setOrderColor,
  setOrderDealership,
  setOrderEngine,
  setOrderModel,
  setOrderPlan,
} from './order/orderSlice';
import { sendPriorityOrder } from './order/sendPriorityOrder';
import { getUserIsWinNewYearGame } from './profile/getUserIsWinNewYearGame';
import { getUserProfileOrigin } from './profile/getUserProfileOrigin';
import { setUserProfileOrigin } from './profile/profileSlice';
import { setNewUserCityAndUserTimezone } from './profile/setNewUserCityAndUserTimezone';
import { startStore } from './testing/startStore';

afterEach(() => jest.restoreAllMocks());

/**
 * The smallest profile that these cases need; `last_id` later serves to recognise the stored one.
 */
const profile = { status: 4, last_id: 7 };
/**
 * The end lies one hour before midnight UTC. Three hours further east it is already 1 June, yet
 * the cases expect 2026-05-31, so the day has to be read from the date as written, without a shift
 * to the customer's zone.
 */
const promotion = {
  type: 'FirstYearTogetherPromo',
  benefits: [],
  currentSessionEnd: '2026-05-31T23:00:00.000Z',
};
const ownRent = [{ vehicle_id: 1 }];
/**
 * The 3 is the time zone that a profile has before a city is chosen, as the test about moving to
 * another city expects.
 */
const inFourDays = addDays(cityToday(3), 4);

// `start` follows the promotion alone, while `calendar` depends on the rent too. With a rent of
// one's own the calendar opens on the day it ends; without one it opens four days from today. A
// booked car takes away `priorityRent` but leaves both dates, and without a promotion both are
// null.
test.each([
  [
    'an own rent that ends',
    { 'client/profile': profile, 'driving/getActiveDrivings': ownRent, 'client/promotion': promotion },
    { noSession: false, priorityRent: true, start: '2026-05-31', calendar: '2026-05-31' },
  ],
  [
    "somebody else's rent",
    {
      'client/profile': profile,
      'driving/getActiveDrivings': [{ vehicle_id: 1, isAdditionalDriver: true }],
      'client/promotion': promotion,
    },
    { noSession: true, priorityRent: true, start: '2026-05-31', calendar: inFourDays },
  ],
  [
    'a car that is booked already',
    {
      'client/profile': { ...profile, preBookedVehicle: { _id: 'car' } },
      'driving/getActiveDrivings': [],
      'client/promotion': promotion,
    },
    { noSession: true, priorityRent: false, start: '2026-05-31', calendar: inFourDays },
  ],
  [
    'no promotion',
    { 'client/profile': profile, 'driving/getActiveDrivings': ownRent },
    { noSession: false, priorityRent: false, start: null, calendar: null },
  ],
])('the next rent of a customer with %s', async (_what, answers, expected) => {
  const store = startStore(answers);
  // The state is read right after this line, so the thunk may settle only when the fields of the
  // order have been written.
  await store.dispatch(getUserProfileOrigin());

  const { order } = store.getState();
  expect(order).toMatchObject({ noSession: expected.noSession, priorityRent: expected.priorityRent });
  expect(order.priorityRentStart).toBe(expected.start);
  expect(order.priorityRentStartCalendarDate).toBe(expected.calendar);
});

test('a question that fails leaves a customer what they may book', async () => {
  const answers: Record<string, unknown> = {
    'client/profile': profile,
    'driving/getActiveDrivings': ownRent,
    'client/promotion': promotion,
  };
  // The same `answers` object is emptied further down, and the test counts on the lookup seeing
  // that.
  const store = startStore(answers);
  await store.dispatch(getUserProfileOrigin());
  // Store states are immutable, so this stays a picture of the order after the first, successful
  // load.
  const { order } = store.getState();
  delete answers['driving/getActiveDrivings'];
  delete answers['client/promotion'];
  await store.dispatch(getUserProfileOrigin());
  // Without this check the comparison below would also pass if neither load had ever granted
  // anything.
  expect(order.priorityRent).toBe(true);
  expect(store.getState().order).toEqual(order);
});

// Two loads overlap and their answers arrive in reverse order. The first one still names a
// booking, which the second no longer has, so storing it would bring a cancelled car back.
test('an answer that a later one has overtaken changes nothing', async () => {
  const given: ((answer: object) => void)[] = [];
  const store = startStore({ 'client/profile': () => new Promise((resolve) => given.push(resolve)) });
  const questions = [store.dispatch(getUserProfileOrigin()), store.dispatch(getUserProfileOrigin())];
  // Both requests must have been made before they can be answered: until then `given[1]` does not
  // exist.
  await waitFor(() => expect(given).toHaveLength(2));
  given[1](profile);
  await questions[1];
  given[0]({ ...profile, preBookedVehicle: { _id: 'cancelled' } });
  await questions[0];
  expect(store.getState().profile.origin.preBookedVehicle).toBeUndefined();
});

test('a profile that did not come leaves the stored one, and the car that it names', async () => {
  const store = startStore({ 'client/promotion': promotion });
  store.dispatch(setUserProfileOrigin({ ...profile, preBookedVehicle: { _id: 'car' } }));
  // The promotion does arrive here. It still may not allow another booking, because the car in the
  // stored profile counts when no new profile has come.
  const { payload } = await store.dispatch(getUserProfileOrigin());

  expect(payload).toEqual({});
  expect(store.getState().profile.origin.last_id).toBe(7);
  expect(store.getState().order.priorityRent).toBe(false);
});

// A guest needs no consent from the backend, so the empty table is enough. A customer's city
// changes only after `success: true`; otherwise the city stays null and the time zone stays 3.
test.each([
  ['a guest', false, {}, 'kazan'],
  ['a customer', true, { 'locale/setUsrRegion': { success: true } }, 'kazan'],
  ['a customer whom the backend refuses', true, { 'locale/setUsrRegion': { success: false } }, null],
  ['a customer without an answer', true, {}, null],
])('%s moves to another city', async (_who, isSignedIn, answers, city) => {
  const store = startStore(answers);
  if (isSignedIn) store.dispatch(login({ accessToken: 'token' }));
  await store.dispatch(setNewUserCityAndUserTimezone({ city: 'kazan', timeZone: 5 }));

  const { userCity, userTimezone } = store.getState().profile;
  expect([userCity, userTimezone]).toEqual([city, city ? 5 : 3]);
});

test('a failed call never makes a winner and never takes the player their points', async () => {
  const store = startStore();
  await store.dispatch(getUserIsWinNewYearGame());
  await store.dispatch(getGameStatus());
  await store.dispatch(getNewYearStatusAction(7));

  const { profile: customer, newYearGame } = store.getState();
  expect(customer.isWinGame).toBe(false);
  // The status call writes its field even when it fails: no answer fields are spread in and
  // `isCanJoin` becomes false. The rest has to equal the initial state.
  expect(newYearGame).toEqual({ ...newYearGameInitialState, current_status: { isCanJoin: false } });
});

test('a slow answer about the last car says nothing of the present one', async () => {
  const path = 'nest-carvesta/new-year-promo/check-status/';
  const store = startStore({
    // Car 7 answers 20 ms late, when car 8 has already been asked about and answered. Its thunk
    // then ends rejected, and the reducer has no case for that.
    [`${path}7`]: () => sleep(20).then(() => ({ status: 'CanJoin' })),
    [`${path}8`]: { status: 'Complete' },
  });
  // The promise of a dispatched thunk resolves even when the thunk is rejected, so `Promise.all`
  // does not throw for car 7.
  await Promise.all([7, 8].map((car) => store.dispatch(getNewYearStatusAction(car))));

  expect(store.getState().newYearGame.current_status).toEqual({ status: 'Complete', isCanJoin: false });
});

test('an unfinished order is not sent', async () => {
  const store = startStore();
  const action = await store.dispatch(sendPriorityOrder('1773090000'));

  // The thunk has to stop by itself, before any request: a refusal by the backend would also end
  // badly, but `fetch` would have been called.
  expect(sendPriorityOrder.rejected.match(action)).toBe(true);
  expect(fetch).not.toHaveBeenCalled();
});

// In both cases the profile on offer names a booked car. After a lost answer it is the proof that
// the request arrived, so the thunk reports success. After a refusal with 409 it must not end up
// in the store.
test.each([
  ['whose answer was lost', () => Promise.reject(new TypeError('Failed to fetch')), true],
  ['that the service refuses', refusal(409, 'The car is taken'), false],
])('the profile tells what has become of a pre-booking %s', async (_case, answer, isBooked) => {
  const preBookedVehicle = { _id: 'car' };
  const store = startStore({
    'vehicle/setPrebooked': answer,
    'client/profile': { ...profile, preBookedVehicle },
  });
  // The choices carry little more than ids, which is enough for a pre-booking to be sent.
  const chosen = [
    setOrderModel({ model_id: 'dorna' }),
    setOrderEngine({ engine_id: 'start' }),
    setOrderColor({ color: 'WHITE' }),
    setOrderDealership({ enum: 'center' }),
    setOrderPlan({ priceType: 'FULL' }),
  ];
  chosen.forEach((action) => store.dispatch(action));
  const { payload } = await store.dispatch(sendPriorityOrder('1773090000'));
  expect(isGoodAnswer(payload)).toBe(isBooked);
  expect(store.getState().profile.origin.preBookedVehicle).toEqual(isBooked ? preBookedVehicle : undefined);
});

test('a city is found by its name, otherwise the map opens on Moscow', () => {
  const store = startStore();
  // Coordinates come with the longitude first: [49.1, 55.8] has to turn into latitude 55.8 and
  // longitude 49.1.
  const kazan = { name: 'kazan', timeZone: 5, loc: { coordinates: [49.1, 55.8] as [number, number] } };
  store.dispatch(setAvailableRegions([{ name: 'russia', cities: [kazan] }]));

  expect(store.dispatch(getTimezoneUser('kazan')).payload).toBe(5);
  expect(store.dispatch(getTimezoneUser()).payload).toBeUndefined();
  expect(store.dispatch(getLocationUserCity('kazan')).payload).toMatchObject({
    latitude: 55.8,
    longitude: 49.1,
  });
  // Without a city the second argument fills both deltas, so 0.75 comes back twice.
  expect(store.dispatch(getLocationUserCity(null, 0.75)).payload).toEqual({
    latitude: 55.755814,
    longitude: 37.617635,
    latitudeDelta: 0.75,
    longitudeDelta: 0.75,
  });
});
