/*
 * Drives the entry page of the game through a rendered screen, with a real store and scripted
 * server answers. Two helpers set the scene: one starts a signed-in customer whose car already has
 * a status, the other a customer back from the sign-in with no car status yet. The tests then
 * press, type and read as a user would, and judge the outcome by visible text, open routes, sent
 * requests and the store. Most steps depend on a request, so they wait for a text or an enabled
 * button before going on.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { getNewYearStatusAction } from '@/store/newYearGame/newYearGameActions';
import { getPromotions } from '@/store/profile/getPromotions';
import { store } from '@/store/store';

/**
 * Common start of the promo requests whose answers are scripted below.
 */
const PROMO = 'nest-carvesta/new-year-promo';
/**
 * One rented car as the server lists it. The SIM follows the id, so rent(7, …) carries sim7; a
 * test that needs a car without one overrides sim_id.
 */
const rent = (id: number, license: string) => ({
  vehicle_id: id,
  sim_id: `sim${id}`,
  type_order: 'freedom',
  license,
  model: { enum: 'Harlow' },
});

/**
 * Opens the page with a car status already in the store, so nothing starts before a press. The
 * given answers are spread last and replace defaults with the same key: a test names only what
 * differs from two rented cars, free names and a successful entry. Driver%20 is the name proposed
 * when no user id is known, with its trailing blank encoded.
 */
async function open(status: string, answers: object = {}) {
  hideScreens(['NewYearGameAccept']);
  return renderScreen('NewYearGameAccept', {
    actions: [login({ accessToken: 'token' }), getNewYearStatusAction.fulfilled({ status }, 'request', 7)],
    answers: {
      'client/profile': { status: 4 },
      'driving/getActiveNewYear': [rent(7, 'Н333ВХ799'), rent(8, 'А592АА799')],
      [`${PROMO}/check-nickName/Driver%20`]: { status: 'ok' },
      // A function is given here, since this request has to end in a refusal and not in a plain
      // answer.
      [`${PROMO}/check-nickName/racer`]: () => refusal(409, 'Taken'),
      [`${PROMO}/check-nickName/Anna`]: { status: 'ok' },
      [`${PROMO}/join`]: { status: 'ok' },
      ...answers,
    },
  });
}

/**
 * Replaces the whole content of the field in one change, so one typed name leads to one new value
 * and not to one for each letter.
 */
const typeName = async (value: string) =>
  fireEvent.change(await screen.findByRole('textbox', { name: 'Player name' }), { target: { value } });

/**
 * The OK button is disabled while a name is being checked, so its release marks the end of the
 * check. A taken name keeps it disabled too, and this would then wait in vain.
 */
const nameIsChecked = () =>
  waitFor(() =>
    expect(screen.getByRole('button', { name: 'OK' }).getAttribute('aria-disabled')).not.toBe('true'),
  );

// Walks the longest way in: two playable cars open the choice of a car, the choice of car 8 opens
// the name dialog, a refused name blocks the entry and a free one completes it.
test('one of two cars joins, with a name that is free', async () => {
  const { sent } = await open('CanJoin');
  await press('Join the game');
  // The plate is shown with blanks between its groups, unlike the А592АА799 of the answer, so the
  // pattern has to contain them.
  fireEvent.click(await screen.findByRole('radio', { name: /А 592 АА/ }));
  await press('Select');
  await typeName('racer');
  expect(await screen.findByText('Player name is already taken')).toBeTruthy();
  await typeName('Anna');
  // The refusal of the former name must be gone first, as OK stays disabled while it stands.
  await waitFor(() => expect(screen.queryByText(/already taken/)).toBeNull());
  await press('OK');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing']));

  // Besides the route, the request itself is examined: it must carry the chosen car 8 and the
  // second name, not the first car or the refused name.
  const join = sent.find(({ method }) => method.endsWith('/join'));
  expect(join?.params).toMatchObject({ vehicleId: 8, nickName: 'Anna' });
  // The entry also makes the chosen car the current one in the profile.
  expect(store.getState().profile.vehicleID).toBe(8);
});

// Neither a lost connection nor a 500 says anything about the name, in contrast to the 409 above.
// The name has to stay usable, and the entry is left to decide.
test.each([
  ['was lost', loseConnection],
  ['met a breakdown', () => refusal(500, 'Broken')],
])('a name whose check %s is not called taken; a failed entry keeps the dialog', async (_case, answer) => {
  // With a single playable car the choice is skipped and the name dialog opens at once.
  await open('CanJoin', {
    'driving/getActiveNewYear': [rent(7, 'Н333ВХ799')],
    [`${PROMO}/check-nickName/Anna`]: answer,
    [`${PROMO}/join`]: loseConnection,
  });
  await press('Join the game');
  await typeName('Anna');
  await nameIsChecked();
  // An absent text proves something only after the check has ended, hence the wait before it.
  expect(screen.queryByText(/already taken/)).toBeNull();
  await press('OK');
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  // The typed name is still in its field, so the customer can try again without typing it anew.
  expect(screen.getByDisplayValue('Anna')).toBeTruthy();
});

// The name is typed once only: after the network returns, the check has to finish without another
// change of the field.
test('without a network the check of a name says so, and ends once it is back', async () => {
  await open('CanJoin', { 'driving/getActiveNewYear': [rent(7, 'Н333ВХ799')] });
  await press('Join the game');
  // Lets the check of the proposed name end while there is still a network, so that the message
  // below belongs to Anna.
  await nameIsChecked();
  phone.network.offline();
  await typeName('Anna');
  expect(await screen.findByText('No internet connection')).toBeTruthy();
  phone.network.online();
  await nameIsChecked();
});

// The dialog with the reason opens half a second after the page, so its title is waited for; the
// button must be disabled as well.
test('who may not join learns why', async () => {
  await open('newYearGameOutSession');
  expect(await screen.findByText('You need a 7-day subscription')).toBeTruthy();
  // The text sits inside the button, so the disabled state is looked for on an element around it.
  expect(screen.getByText('Join the game').closest('[aria-disabled="true"]')).toBeTruthy();
});

/** Whoever has just signed in: no car has been asked about yet. */
async function comeBack(ident: string, rents: object[]) {
  // With needCheckAccess the page begins the entry by itself, so these tests press nothing. The
  // promotion's ident stands in the store beforehand, because it decides whether the customer
  // counts as a player already.
  hideScreens(['NewYearGameAccept']);
  const promotions = [{ promo: 'newYearGame', ident }];
  await renderScreen('NewYearGameAccept', {
    params: { needCheckAccess: true },
    actions: [login({ accessToken: 'token' }), getPromotions.fulfilled(promotions, 'request', undefined)],
    answers: { 'driving/getActiveNewYear': rents },
  });
}

// The three outcomes of looking for a car: one playable car leads to the name, an empty list means
// that the subscription is missing, and a list whose only car has no SIM is a failure. The last
// must not be mistaken for the second, since the customer does have a rent.
test.each([
  ['asked for a name', [rent(7, 'Н333ВХ799')], 'Choose a name'],
  ['told that no car may play', [], 'You need a 7-day subscription'],
  [
    'told no such thing when no car can be judged',
    [{ ...rent(7, ''), sim_id: null }],
    /Something went wrong/,
  ],
])('after the sign-in a customer is %s', async (_what, rents, text) => {
  await comeBack('newYearGameJoin', rents);
  expect(await screen.findByText(text)).toBeTruthy();
});

// The empty list of rents does no harm here: a player without a car status is sent on before any
// car is looked for.
test('after the sign-in a player is led to the game', async () => {
  await comeBack('newYearGameJoined', []);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['NewYearGameHandler']));
});

// The connection breaks during the entry, but the status asked for afterwards is Created for car
// 7. That counts as success, and the customer lands in the rent instead of seeing an error.
test('an entry whose answer alone was lost has succeeded', async () => {
  await open('CanJoin', {
    'driving/getActiveNewYear': [rent(7, 'Н333ВХ799')],
    [`${PROMO}/join`]: loseConnection,
    [`${PROMO}/check-status/7`]: { status: 'Created' },
  });
  await press('Join the game');
  await typeName('Anna');
  await nameIsChecked();
  await press('OK');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing']));
});
