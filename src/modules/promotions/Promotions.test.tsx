/*
 * Checks the game's card on the drive screen, from the invitation to the prize, the gift for new
 * drivers, and leaving or restarting the game. `open` draws the screen with a set of default
 * answers that a test can replace one by one, and returns a counter of requests. Answers given as
 * functions are worked out at each request, so a test can let the state of the service change
 * halfway. The counter then shows whether the app asked again or sent something twice.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { claimNewYearPrize } from '@/store/newYearGame/playerActions';
import { setSessionID, setVehicleID } from '@/store/profile/profileSlice';

const PROMO = 'nest-carvesta/new-year-promo';

/**
 * Counts from the real present, with 86,400,000 ms to a day. The rent below began 40 days ago and
 * ends in 100, so it is running whenever the tests are.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const dates = { date_start: inDays(-40), date_end: inDays(100) };
const driving = {
  _id: 'rent',
  type_order: 'freedom',
  all_dates: dates,
  payed_dates: dates,
  vehicle: { last_id: 7, sim_id: 'sim', model: 'Harlow', license: 'Н333ВХ799' },
  dealer: { rus_name: 'Velmora' },
};

/**
 * A game in full swing by default. A test names just the fields that matter to it.
 */
const gameStatus = (changes: object = {}) => ({
  userName: 'Anna',
  currentDay: 4,
  currentPoint: 74,
  totalPoint: 301,
  currentRating: 3,
  totalDrivers: 120,
  driverStatus: 'good_driver',
  progressPoint: 3,
  statusGame: 'STARTED',
  prizesCount: 200,
  ...changes,
});

/** The drive screen of a car with this status in the game. */
async function open(status: string | undefined, answers: object = {}, actions: UnknownAction[] = []) {
  // The car's status is the one thing each test has to choose, because it decides which card is
  // drawn.
  hideScreens(['RentGoing']);
  const { sent } = await renderScreen('RentGoing', {
    actions: [setVehicleID(7), setSessionID('rent'), ...actions],
    answers: {
      'driving/getDriving': driving,
      'payment/checkCurrentDebt': {},
      'promo/getPromoUser': [{ promo: 'newYearGame', ident: 'newYearGameJoin' }],
      [`${PROMO}/check-status/7`]: { status },
      [`${PROMO}/check-flow/7`]: { newUser: false },
      [`${PROMO}/game-status`]: gameStatus(),
      'mta/new-year-game/getUser': { userName: 'Anna', sim_id: 'sim' },
      ...answers,
    },
  });
  // The rent must be on the screen before a test looks for the game's card or presses anything.
  await screen.findByText('Harlow');
  // Matches a part of the name, so "check-status" also finds the path that ends with the car's
  // number. It counts at the moment of the call, not when the screen was opened.
  return { count: (name: string) => sent.filter(({ method }) => method.includes(name)).length };
}

test.each([
  ['may join', 'CanJoin', 'Take part', false],
  ['plays', 'Created', 'Violations', false],
  ['has won', 'WaitCompletion', 'You won!', true],
  ['has lost', 'Reject', 'The game is over', false],
])(
  'a car that %s has a card for it, whatever was won in an earlier game',
  async (_case, status, text, hasPrize) => {
    // Marks a prize as claimed in the store without any request, as an earlier game would have
    // left it. The card must go by the car's status all the same.
    const claim = { snils: '', inn: '', address: '', city: '' };
    await open(status, {}, [claimNewYearPrize.fulfilled({ status: 'ok' }, 'claim', claim)]);
    expect(await screen.findByText(text)).toBeTruthy();
    // `queryAllByRole` gives an empty list where `getByRole` would throw, so none and one can be
    // checked alike.
    expect(screen.queryAllByRole('button', { name: 'Claim the prize' })).toHaveLength(hasPrize ? 1 : 0);
  },
);

test.each([
  ['is empty', []],
  ['does not come', loseConnection],
])('a winner finds the prize though the list of promotions %s', async (_case, promotions) => {
  // The car's status still comes, and that alone has to bring up the card.
  await open('WaitCompletion', { 'promo/getPromoUser': promotions });
  expect(await screen.findByText('You won!')).toBeTruthy();
});

test.each([
  ['before the game begins, the way to the gift', 'AWAIT', /Claim the prize/],
  ['then the game itself', 'STARTED', 'Violations'],
])('a new driver who has joined sees %s', async (_case, statusGame, text) => {
  // For a new driver with the status "Created" the game's own status is asked too: "AWAIT" means
  // that the gift can still be claimed, "STARTED" that the time for it is over.
  await open('Created', {
    [`${PROMO}/check-flow/7`]: { newUser: true },
    [`${PROMO}/game-status`]: gameStatus({ statusGame }),
  });
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a new driver joins once, and finds the way back to a gift that is not claimed yet', async () => {
  let status = 'CanJoin';
  const { count } = await open(status, {
    [`${PROMO}/check-status/7`]: () => ({ status }),
    [`${PROMO}/check-flow/7`]: { newUser: true },
    [`${PROMO}/game-status`]: gameStatus({ statusGame: 'AWAIT' }),
    // Joining changes what the next status request says, just as the service would.
    [`${PROMO}/join`]: () => {
      status = 'Created';
      return { status: 'ok' };
    },
  });
  const banner = await screen.findByRole('button', { name: /Claim the prize/ });
  // Two presses in a row, the second while the first may still be under way. They must lead to a
  // single join and a single new screen.
  fireEvent.click(banner);
  fireEvent.click(banner);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'NewYearGameTakePresent']));

  // Coming back makes the card ask for the status again, hence the second "check-status". It now
  // says "Created", so the next press opens the gift without joining, and the count of joins stays
  // at one.
  act(() => NavigationService.goBack());
  await waitFor(() => expect(count('check-status')).toBe(2));
  await press(/Claim the prize/);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'NewYearGameTakePresent']));
  expect(count('promo/join')).toBe(1);
});

test('without an answer the card has no points of its own, and asks again on a press', async () => {
  let answer: unknown;
  // A new Response for each request, because the body of one can be read only once.
  await open('Created', { [`${PROMO}/game-status`]: () => answer ?? new Response('', { status: 500 }) });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('315')).toBeNull();
  // From here on the service answers, and the press on the button has to fetch it.
  answer = gameStatus();
  fireEvent.click(retry);
  expect(await screen.findByText('301')).toBeTruthy();
  expect(screen.getByText('117')).toBeTruthy();
});

test('a winner finds the prize though the points cannot be read', async () => {
  // An answer without any fields. The status of the car is enough to offer the prize.
  await open('WaitCompletion', { [`${PROMO}/game-status`]: {} });
  await press('Claim the prize');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'NewYearGameTakePresent']));
});

test('a player leaves the game only after a second thought', async () => {
  const { count } = await open('Created', {
    [`${PROMO}/game-status`]: gameStatus({ driverStatus: 'want_to_vavova' }),
    'mta/new-year-game/finish-game/Anna': {},
  });
  await press('Quit the game');
  // The first round is called off, the second goes through. Nothing may be sent before the last
  // press.
  await press('Cancel');
  await press('Quit the game');
  await screen.findByText(/you will lose your days/);
  expect(count('finish-game')).toBe(0);
  await press('Give up');
  // The card asks for the game again after the player has left: once on opening, once now.
  await waitFor(() => expect(count('game-status')).toBe(2));
  expect(count('finish-game')).toBe(1);
});

// The last number counts the questions about the game. A refusal is a clear answer, so the one
// from the opening is enough. After a lost answer the game may have restarted unseen, so the app
// has to ask once more.
test.each([
  ['that the service refuses', { statusCode: 409 }, 'The game cannot be restarted', 1],
  ['that is lost', loseConnection, 'Something went wrong', 2],
])('a restart %s says so and keeps the warning', async (_case, answer, text, questions) => {
  const { count } = await open('Created', {
    [`${PROMO}/game-status`]: gameStatus({ statusGame: 'BREAK', driverStatus: 'bad_driver' }),
    'mta/new-year-game/reset/Anna': answer,
  });
  await press('Start again');
  expect(await screen.findByText(new RegExp(text))).toBeTruthy();
  expect(screen.getByText('moderate driver')).toBeTruthy();
  expect(count('game-status')).toBe(questions);
});

test('a game that has begun again shows so, although the answer was lost', async () => {
  let statusGame = 'BREAK';
  await open('Created', {
    [`${PROMO}/game-status`]: () => gameStatus({ statusGame, driverStatus: 'bad_driver' }),
    'mta/new-year-game/reset/Anna': () => {
      // The service restarts the game, but its reply never arrives. Only the next status tells.
      // The driver stays "bad_driver", so the warning has to go because of the game's status.
      statusGame = 'AWAIT';
      return loseConnection();
    },
  });
  await press('Start again');
  await waitFor(() => expect(screen.queryByText('moderate driver')).toBeNull());
});
