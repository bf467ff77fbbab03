/*
 * Plays the choice of a model and a dealership on the map, up to the options screen or to whatever
 * stands in the way. One set of answers describes a user who may rent, and single tests replace
 * parts of it. Several cases hang on the order of events: lists that change between visits, and a
 * clock that moves while a guest signs in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import type { Continuation } from '@/base/Continuation';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { setClock } from '@/base/testing/setClock';
import { _navigator } from '@/navigation/NavigationService';
import { openSession } from '@/screens/SignIn/Code/openSession';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setOrderOptions } from '@/store/order/orderSlice';
import { store } from '@/store/store';

/**
 * `result_price` and `duration` fit the three days that `open` asks for, so a daily 3000 gives the
 * 9000 expected later.
 */
const model = (name: string, daily_price: number) => ({
  _id: name,
  enum: name,
  count: '2',
  daily_price,
  result_price: daily_price * 3,
  result_mileage: 750,
  duration: 3,
});
/**
 * The coordinates run longitude first. The keys of `model_count` are in capitals, unlike the names
 * of the models they belong to.
 */
const dealership = (name: string, longitude: number, model_count: object) => ({
  _id: name,
  enum: name,
  rus_name: name,
  address: `${name} street`,
  loc: { coordinates: [longitude, 55.7558] },
  model_count,
});
/**
 * West has no Harlow and East has both models: this difference decides which markers remain when
 * the model changes.
 */
const cars = {
  models: [model('Harlow', 3000), model('Dorna', 2500)],
  dealerships: [
    dealership('West', 37.3, { DORNA: '1', HARLOW: '0' }),
    dealership('East', 37.9, { DORNA: '1', HARLOW: '1' }),
  ],
};
const answers = {
  'country/getModels': cars,
  'driving/getActiveDrivings': [],
  'reservationSession/checkCreation': { result: true },
  'client/profile': { status: 4, ucsinfo: [{}] },
};

/**
 * The days are clock times of the city without a zone. An empty list of actions opens the screen
 * for a guest.
 */
const open = (more: object = {}, actions = [login({ accessToken: 'token' })]) =>
  renderScreen('RentMapModel', {
    params: { selectedFrom: '2026-03-05T10:00', selectedTill: '2026-03-08T10:00', typeOrder: 'country' },
    answers: { ...answers, ...more },
    actions,
  });
const pressMarker = async (name: string) => fireEvent.click(await screen.findByTestId(`marker_${name}`));

beforeEach(() => {
  // Four days before the start, so that it has not passed unless a test moves the clock.
  setClock('2026-03-01T00:00Z');
  hideScreens(['RentMapModel']);
});

describeInTimeZones(() => {
  test('the car in front goes on with the dealership that has it', async () => {
    const { sent } = await open();
    await pressMarker('West');
    await screen.findByText('West street');

    await press('Harlow'); // the card beside it
    await screen.findByText('Select dealership');
    // West was chosen for the Dorna. It has 0 of the Harlow, so both the choice and its marker
    // have to go.
    await waitFor(() => expect(screen.queryByTestId('marker_West')).toBeNull());
    // Without a dealership this leads to a notice and not to the next screen.
    await press('Subscribe');
    await screen.findByText('Please select a dealership on the map');
    await press('OK');

    await pressMarker('East');
    await press('Subscribe');
    await press('OK');
    await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentCountryOptions'));
    // 10:00 in the city is 07:00 UTC. The same seconds must reach both the request for models and
    // the next screen.
    const selectedFrom = Date.UTC(2026, 2, 5, 7) / 1000;
    expect(_navigator.getCurrentRoute()?.params).toMatchObject({
      model: { enum: 'Harlow' },
      park: { enum: 'East' },
      typeOrder: 'country',
      selectedFrom,
      selectedTill: selectedFrom + 3 * 86_400,
      price: 9000,
      duration: 3,
    });
    expect(sent.find(({ method }) => method === 'country/getModels')?.params).toMatchObject({
      start_date: selectedFrom,
      end_date: selectedFrom + 3 * 86_400,
    });
  });
});

test('who comes back sees what is free now, and keeps their choice as long as it is', async () => {
  const [dorna, harlow] = [{ DORNA: '1' }, { HARLOW: '1' }];
  // One list for each visit: everything; then the Harlow alone, in East; then both models, but
  // with the Harlow moved to West.
  const lists = [
    cars,
    { models: [model('Harlow', 3000)], dealerships: [dealership('East', 37.9, harlow)] },
    { models: cars.models, dealerships: [dealership('East', 37.9, dorna), dealership('West', 37.3, harlow)] },
  ];
  await open({ 'country/getModels': () => lists.shift() });
  // Leaves by a real navigation, since the new request depends on the screen being returned to.
  async function leaveAndReturn() {
    act(() => _navigator.navigate('RentPromotionCar'));
    await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentPromotionCar'));
    act(() => _navigator.goBack());
  }
  await press('Harlow');
  await pressMarker('East');
  await screen.findByText('East street');
  store.dispatch(setOrderOptions([{ _id: 'a', name: 'BABY_SEAT', cost: 250 }])); // on the next page

  await leaveAndReturn();
  // The Dorna disappears, while the chosen Harlow is still in East and so the dealership is kept.
  // Extras picked on the next page are forgotten.
  await waitFor(() => expect(screen.queryByText('Dorna')).toBeNull());
  expect(screen.getByText('East street')).toBeTruthy();
  expect(store.getState().order.options).toBeNull();

  await leaveAndReturn();
  // East is back to the Dorna alone. The model stays chosen and the dealership does not, so it has
  // to be selected anew, with West now on offer.
  await screen.findByText('Select dealership');
  expect(await screen.findByTestId('marker_West')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Dorna' })).toBeTruthy(); // beside the card in front
});

// Both have an active rent; `isAdditionalDriver` alone makes the difference between being stopped
// and seeing the conditions.
test.each([
  ['a rent of their own', {}, 'You already have an active subscription at the moment'],
  ['the car of somebody else', { isAdditionalDriver: true }, 'Subscription conditions'],
])('who drives %s is told "%s"', async (_case, rent, text) => {
  await open({ 'driving/getActiveDrivings': [{ vehicle_id: 7, type_order: 'freedom', ...rent }] });
  await pressMarker('East');
  await press('Subscribe');
  expect(await screen.findByText(text)).toBeTruthy();
});

/**
 * Given as an answer, it runs when the profile is requested. The clock thus reaches the start
 * during the sign-in, after the press that was still in time.
 */
function approveAfterDays() {
  setClock('2026-03-05T07:00Z');
  return answers['client/profile'];
}

test.each([
  ['nothing', {}, 'RentCountryOptions', undefined],
  ['a rent', { 'driving/getActiveDrivings': [{ vehicle_id: 7 }] }, 'RentMapModel', /already have an active/],
  ['come too late', { 'client/profile': approveAfterDays }, 'RentCalendarCountry', undefined],
  ['debts', { 'reservationSession/checkCreation': { result: false } }, 'RentMapModel', /have unpaid debts/],
])('a guest has to sign in first, and turns out to have %s', async (_case, more, route, text) => {
  const { sent } = await open(more, []);
  await pressMarker('East');
  await press('Subscribe');
  await press('OK');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('Phone'));
  // The check for active rents needs a user, so it must wait until the guest has signed in.
  expect(sent.map(({ method }) => method)).not.toContain('driving/getActiveDrivings');

  // The rest of the way travels as a parameter of the sign-in. Opening the session with it stands
  // for the code being entered, and the checks then run for the new user.
  const { onNext } = _navigator.getCurrentRoute()!.params as { onNext: Continuation };
  await openSession({ accessToken: 'token', refreshToken: 'refresh', expiresAt: '2100-01-01' }, onNext);
  if (text) await screen.findByText(text);
  // Also matters where a text was expected: the guest has to be back on the map and not left at
  // the sign-in.
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
});

// A model with a count of "0" is no offer, even though the list is not empty. Other days help
// there, whereas a lost answer calls for a repeated request.
test.each([
  ['no free car', { ...cars, models: [{ ...cars.models[0], count: '0' }] }, 'Choose another time'],
  ['no answer', loseConnection, 'Try again'],
])('%s leaves a way on', async (_case, answer, button) => {
  await open({ 'country/getModels': answer });
  expect(await screen.findByRole('button', { name: button })).toBeTruthy();
});
