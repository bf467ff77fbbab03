/*
 * Renders the home screen with scripted answers and checks where a press on a card leads, what the
 * service is told and what the store holds in the end. The first tests follow the cards: guests go
 * straight on, while signed-in customers pass a check that may stop or redirect them. The later
 * ones are about the city and the numbers on the cards, above all when answers come late or not at
 * all. Where order matters, a test holds an answer back in a promise and resolves it itself.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react';

import { refusal } from '@/api/testing/refusal';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setAvailableRegions, setModalOpened } from '@/store/appState/appStateSlice';
import { login } from '@/store/auth/authSlice';
import { setUserCity, setUserProfileOrigin } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';

/**
 * The three time zones differ, so a test can tell from the zone which city was taken. Coordinates
 * are longitude first, then latitude.
 */
const regions = [
  {
    name: 'russia',
    cities: [
      { name: 'moscow', timeZone: 3, loc: { coordinates: [37.6, 55.7] as [number, number] } },
      { name: 'samara', timeZone: 4, loc: { coordinates: [50.1, 53.1] as [number, number] } },
      { name: 'omsk', timeZone: 6, loc: { coordinates: [73.3, 54.9] as [number, number] } },
    ],
  },
];
const inMoscow = [setAvailableRegions(regions), setUserCity('moscow')];
const signedIn = login({ accessToken: 'token' });
/**
 * The given name may stand anywhere in the button's label, because the label holds more than the
 * name, such as the number of cars.
 */
const pressCard = async (name: string) =>
  fireEvent.click(await screen.findByRole('button', { name: new RegExp(name) }));

beforeEach(() => hideScreens(['HomeDrawer']));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Vizezad', 'RentModelList', 'freedom'],
  ['Vozodered', 'RentModelList', 'vozodered'],
  ['Vavova', 'RentModelList', 'freedom_vavova'],
  ['Country', 'RentCalendarCountry', 'country'],
])('%s leads a guest to %s without a question', async (card, route, typeOrder) => {
  const { sent } = await renderScreen('HomeDrawer', { actions: inMoscow });
  await pressCard(card);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
  expect(store.getState().order.typeOrder).toBe(typeOrder);
  // Without a login there is no customer to check, so the request must not go out.
  expect(sent.map(({ method }) => method)).not.toContain('reservationSession/checkCreation');
});

const DEBTS = 'It seems that you have unpaid debts';

// Both refusals have the status 401, and only the text 'user_blocked' leads to KYCFail. The other
// one leaves the customer on Home with a message.
test.each([
  ['may rent', { result: true }, 'RentModelList', null],
  ['has debts', { result: false }, 'Home', DEBTS],
  ['got no clear answer', refusal(401, 'Broken'), 'Home', 'Something went wrong.'],
  ['has been blocked', refusal(401, 'user_blocked'), 'KYCFail', null],
])('a customer who %s', async (_case, answer, route, message) => {
  await renderScreen('HomeDrawer', {
    actions: [...inMoscow, signedIn],
    answers: { 'reservationSession/checkCreation': answer },
  });
  await pressCard('Vizezad');
  if (message) await screen.findByText(message);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
  // The text about debts must be missing in the other three cases, above all after an unclear
  // answer.
  expect(Boolean(screen.queryByText(DEBTS))).toBe(message === DEBTS);
  expect(phone.getStatusBar() === 'dark').toBe(message === DEBTS); // otherwise the bar stays the shell's
});

// The status decides here, not the type: with 9 a 'person' is led to the catalogue too, and the
// service is told 'org' first. With 8 the company goes the ordinary way and no type is sent.
test.each([
  ['org', 9, 'OrgCatalogue', ['org']],
  ['person', 9, 'OrgCatalogue', ['org']], // a rent of their own came last
  ['org', 8, 'RentModelList', []],
] as const)(
  'Vizezad leads a company that is now "%s", of status %s, to %s',
  async (type, status, route, payers) => {
    const { sent } = await renderScreen('HomeDrawer', {
      actions: [...inMoscow, signedIn, setUserProfileOrigin({ type, org: { status } })],
      answers: { 'reservationSession/checkCreation': { result: true } },
    });
    await pressCard('Vizezad');
    await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
    const told = sent.filter(({ method }) => method === 'client/setType').map(({ params }) => params.type);
    expect(told).toEqual(payers);
  },
);

// The refusal alone does not say what is owed. The bill comes from a second request, and its type
// END_FREEDOM goes with the screen BillLogicFreedom.
test('who has left a bill unpaid is led to it', async () => {
  const bill = { type: 'END_FREEDOM', session_id: 'ended', total_price: 19_740 };
  await renderScreen('HomeDrawer', {
    actions: [...inMoscow, signedIn],
    answers: {
      'reservationSession/checkCreation': { result: false },
      'completion/getEndSessionDebt': [bill],
    },
  });
  await pressCard('Vizezad');
  fireEvent.click(await screen.findByRole('button', { name: 'Pay' }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('BillLogicFreedom'));
});

test('of two quick presses the last one counts, and the service is asked once', async () => {
  // Stays open until both presses are done, so the second one falls into the running check.
  const check = Promise.withResolvers();
  const { sent } = await renderScreen('HomeDrawer', {
    actions: [...inMoscow, signedIn],
    answers: { 'reservationSession/checkCreation': () => check.promise },
  });
  await pressCard('Vizezad');
  await pressCard('Country');
  await act(async () => check.resolve({ result: true }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentCalendarCountry'));
  // The second press changes only the destination and shares the check already under way.
  expect(sent.filter(({ method }) => method === 'reservationSession/checkCreation')).toHaveLength(1);
});

test('a press without a network is explained, and leads nowhere later', async () => {
  await renderScreen('HomeDrawer', {
    actions: [...inMoscow, signedIn],
    answers: { 'reservationSession/checkCreation': { result: true } },
  });
  phone.network.offline();
  await pressCard('Vizezad');
  expect(await screen.findByText('No internet connection')).toBeTruthy();

  phone.network.online();
  // A wait of 1.5 seconds covers at least one such look, so a press left waiting would have
  // navigated by now.
  await sleep(1500); // what waits for the network looks once a second
  expect(_navigator.getCurrentRoute()?.name).toBe('Home');
  await pressCard('Vizezad');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentModelList'));
});

test('a slow answer for the former city never shows under the new one', async () => {
  const forMoscow = Promise.withResolvers();
  const dorna = { model: 'Dorna' };
  await renderScreen('HomeDrawer', {
    actions: inMoscow,
    answers: {
      'vehicle/models': ({ city }: { city: string }) =>
        city === 'moscow'
          ? forMoscow.promise
          : [{ ...dorna, availability: 2, min_price: 39900 }, { ...dorna, availability: '3' }, dorna],
    },
  });
  // The cards ask once the screen has come to rest.
  await waitFor(() =>
    expect(fetch).toHaveBeenCalledWith(expect.stringContaining('vehicle/models'), expect.anything()),
  );
  // The city changes while the answer for Moscow is still held back.
  fireEvent.click(screen.getByText('Moscow'));
  fireEvent.click(await screen.findByText('Samara'));

  expect(await screen.findAllByText('39 900 ₽')).toHaveLength(3); // the fourth tariff counts by the day
  // The availability of all entries is added up: 2, the string '3' and a missing value make 5.
  expect(screen.getAllByRole('button', { name: /^5 cars available/ })).toHaveLength(4);
  // The late answer has a striking 77, which would show at once if it replaced the numbers for
  // Samara.
  await act(async () => forMoscow.resolve([{ ...dorna, availability: 77, min_price: 1 }]));
  expect(screen.queryByText('77')).toBeNull();
});

// Samara's confirmation is held back until Omsk has been chosen and confirmed, so the answers
// arrive in the reverse order of the choices.
test('the city chosen last stays, however slowly the service takes the first', async () => {
  const first = Promise.withResolvers();
  await renderScreen('HomeDrawer', {
    actions: [...inMoscow, signedIn],
    answers: {
      'locale/setUsrRegion': ({ city }: { city: string }) =>
        city === 'samara' ? first.promise : { success: true },
    },
  });
  // The button still reads Moscow in the second round, as Samara has not been confirmed yet.
  for (const city of ['Samara', 'Omsk']) {
    fireEvent.click(screen.getByRole('button', { name: 'Moscow' }));
    const row = await screen.findByText(city);
    fireEvent.click(row);
    // The list has to be gone before the next round opens it again.
    await waitForElementToBeRemoved(row);
  }
  await act(async () => first.resolve({ success: true }));
  // City and time zone are checked together, since a late Samara could otherwise leave its zone 4
  // beside Omsk.
  await waitFor(() => expect(store.getState().profile).toMatchObject({ userCity: 'omsk', userTimezone: 6 }));
});

test('numbers that did not come can be asked for again', async () => {
  // With no entry for the models the request fails. The same object is filled in later, and the
  // retry finds the new answer there.
  const answers: Record<string, unknown> = {};
  await renderScreen('HomeDrawer', { actions: inMoscow, answers });
  const retry = await screen.findByText('Try again');
  answers['vehicle/models'] = [];
  fireEvent.click(retry);
  // An empty list is a valid answer and means no cars on any of the four cards, not a failure.
  expect(await screen.findAllByText('No cars available')).toHaveLength(4);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('who has no city chooses one first, unless there is none to choose', async () => {
  await renderScreen('HomeDrawer');
  await screen.findByRole('dialog');
  // With no regions loaded there is nothing to choose, so Escape may close the dialog.
  fireEvent.keyUp(window, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  fireEvent.click(screen.getByText('SELECTION OF THE CITY'));
  act(() => void store.dispatch(setAvailableRegions(regions)));
  // Now that there are cities Escape has no effect, and Omsk can still be pressed in the next
  // step.
  fireEvent.keyUp(window, { key: 'Escape' });
  fireEvent.click(screen.getByText('Omsk'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(store.getState().profile).toMatchObject({ userCity: 'omsk', userTimezone: 6 });
});

// Starts with another dialog already open and without a city, so both want the screen at once.
test('the question for the city waits for an open dialog, and other dialogs wait for the question', async () => {
  await renderScreen('HomeDrawer', { actions: [setAvailableRegions(regions), setModalOpened('PIN_CODE')] });
  await screen.findByText('SELECTION OF THE CITY');
  // The list of cities stays away as long as the other dialog is open.
  expect(screen.queryByText('Omsk')).toBeNull();

  act(() => void store.dispatch(setModalOpened(null)));
  fireEvent.click(await screen.findByText('Omsk'));
  // Right after the choice the question still occupies openedModal, which keeps other dialogs back
  // until it has closed.
  expect(store.getState().appState.openedModal).not.toBeNull();
  await waitFor(() => expect(store.getState().appState.openedModal).toBeNull());
});
