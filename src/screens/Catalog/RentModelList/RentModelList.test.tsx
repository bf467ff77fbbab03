/*
 * Runs the models screen against canned answers and the real store, and checks the order of the
 * cards, the bonus kilometres and where a press leads. Each test goes through open, which sets the
 * tariff and other order state before the screen is looked at. Routes are read from the navigator
 * and consents from the store, so the tests cover the whole path from press to state.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Continuation } from '@/base/Continuation';
import { _navigator } from '@/navigation/NavigationService';
import { openSession } from '@/screens/SignIn/Code/openSession';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setOrderPriorityRent, setOrderTypeOrder, setPriorityRentVehicleId } from '@/store/order/orderSlice';
import { setPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

/**
 * The two numbers are the stock and the pre-order stock; they alone tell the models apart, since
 * price and vehicle count are the same for all.
 */
const model = (name: string, availability: number, availability_preorder: number) => ({
  model: name,
  min_price: 32900,
  vehicles_count: 9,
  availability,
  availability_preorder,
  image_map_added: null, // the service's way to say that there are none
});
/**
 * Covers the combinations that matter: Ada can only be pre-ordered, Cid can't be had at all, and
 * Bea and Eve tie at a stock of 2 while differing in pre-order stock.
 */
const models = [
  model('Ada', 0, 5),
  model('Bea', 2, 0),
  model('Cid', 0, 0),
  model('Dan', 7, 0),
  model('Eve', 2, 9),
];

/**
 * The tariff is put last among the actions, so it is set after whatever a test adds.
 */
const open = (
  typeOrder: string,
  actions: Parameters<typeof store.dispatch>[0][] = [],
  answer: unknown = models,
) =>
  renderScreen('RentModelList', {
    answers: { 'vehicle/models': answer, 'client/profile': { status: 4, ucsinfo: [{}] } },
    actions: [...(actions as ReturnType<typeof setOrderTypeOrder>[]), setOrderTypeOrder(typeOrder)],
  });

/**
 * Card titles are picked out by length: the model names all have three letters, so any other
 * heading must not have exactly three.
 */
const getNames = () =>
  screen.getAllByRole('heading').flatMap(({ textContent }) => (textContent?.length === 3 ? textContent : []));

beforeEach(() => hideScreens(['RentModelList']));

// Stock decides first: Dan with 7 leads, then Bea and Eve with 2 each in the order of the answer,
// so Eve's 9 on pre-order gains her nothing. Priority drops only Cid, whose counts are both 0; Ada
// stays because of her 5 on pre-order.
test.each([
  [
    'what is there comes first, and the rest can be asked for',
    'freedom',
    [],
    ['Dan', 'Bea', 'Eve', 'Ada', 'Cid'],
  ],
  [
    'who books by priority sees only what there is',
    'freedom',
    [setOrderPriorityRent(true)],
    ['Dan', 'Bea', 'Eve', 'Ada'],
  ],
  [
    'but not on another tariff',
    'vozodered',
    [setOrderPriorityRent(true)],
    ['Dan', 'Bea', 'Eve', 'Ada', 'Cid'],
  ],
])('%s', async (_case, typeOrder, actions, names) => {
  await open(typeOrder, actions);
  await waitFor(() => expect(getNames()).toEqual(names));
});

// The bonus of 500 turns 2 500 into 3 000, and both figures must be on the screen. The dots in the
// patterns accept whichever kind of space is printed.
test('a bonus stands beside the kilometres that it adds to', async () => {
  await open('freedom_vavova', [setPromoBonusMileage({ tariff: 'FREEDOM_VAVOVA', bonusMileage: 500 })]);
  expect((await screen.findAllByText(/^3.000.km$/)).length).toBeGreaterThan(0);
  expect(screen.getAllByText(/^2.500.km$/).length).toBeGreaterThan(0);
});

// The sign-in is played by hand: the Phone route carries onNext, and openSession gets it to
// continue with. Afterwards Phone must be gone from the open routes, and the car pressed before
// the sign-in must still arrive as a parameter.
test('a car that is not there is asked for, by a guest after the sign-in', async () => {
  await open('freedom', [setPriorityRentVehicleId(7)]);
  fireEvent.click(await screen.findByRole('button', { name: /Cid/ }));
  fireEvent.click((await screen.findAllByText('Notify')).at(-1)!);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('Phone'));

  const params = _navigator.getCurrentRoute()?.params as { onNext: Continuation };
  await openSession(
    { accessToken: 'token', refreshToken: 'refresh', expiresAt: '2100-01-01T00:00:00Z' },
    params.onNext,
  );
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentModelList', 'NotifyAboutCar']));
  expect(_navigator.getCurrentRoute()?.params).toMatchObject({ car: { model: 'Cid' } });
  // An abandoned pre-booking must not come along.
  expect(store.getState().order.priorityRentVehicleID).toBeNull();
});

test('a car on pre-order leads on once its conditions are accepted', async () => {
  await open('freedom');
  fireEvent.click(await screen.findByRole('button', { name: /Ada/ }));
  await press('Pre-order');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentModelFuelList'));
  expect(store.getState().order.preorderInfoNotified).toBe(true);
});

test('a tariff without cars says so', async () => {
  await open('freedom', [], []);
  expect(
    await screen.findByText('Sorry, there are no available cars, please check back later.'),
  ).toBeTruthy();
});
