/*
 * Runs the waiting page on fake timers against prepared answers and checks which pages are open
 * afterwards. startWaiting renders the page and returns a counter of profile requests; wait moves
 * the clock inside act, so that answers and renders settle. The cases cover a first check, a
 * repeated check of a registered customer, pages opened during the wait and the way on after
 * success.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { CLIENT_RESCORING_STATUS } from '@/api/banners';
import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(1000 * seconds));

async function startWaiting(answer: unknown, params = {}) {
  const { sent } = await renderScreen('KYCWait', {
    params,
    actions: [login({ accessToken: 'token' })],
    answers: { 'client/profile': answer },
  });
  // Counts afresh on each call, since sent keeps filling up while the page is asking.
  return () => sent.filter(({ method }) => method === 'client/profile').length;
}

beforeEach(() => {
  // Has to come before the render, so that the page's first timeout already runs on the fake
  // clock.
  jest.useFakeTimers();
  hideScreens(['KYCWait', 'KYCSuccess']);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['is passed', { status: 4 }, ['KYCSuccess']],
  ['needs new photos', { status: 3 }, ['KYCPassport']],
  ['has to begin anew', { status: 1 }, ['KYCPassport']],
  ['is refused', { status: 0 }, ['KYCFail']],
  ['ends with a blocked customer', refusal(401, 'user_blocked'), ['KYCFail']],
  ['ends with an unknown customer', refusal(401, 'access_denied'), ['KYCFail']],
])('a check that %s', async (_case, answer, routes) => {
  const countQuestions = await startWaiting(answer);
  await wait(4);
  // The first question comes after a full interval of 5 seconds, so at 4 seconds none has been
  // sent.
  expect(countQuestions()).toBe(0);
  await wait(20);
  expect(getOpenRoutes()).toEqual(routes);
  // Some 24 seconds leave time for four questions; a count of one shows that the outcome has ended
  // the asking.
  expect(countQuestions()).toBe(1);
});

test.each([
  ['the check goes on', { status: 2 }],
  ['a card is missing', { status: 13 }],
  ['the service fails', refusal(500, 'Broken')],
])('asks again while %s, and no more once the customer has left', async (_case, answer) => {
  const countQuestions = await startWaiting(answer);
  // Questions fall due at about 5, 10, 15 and 20 seconds, so expecting more than two leaves some
  // slack.
  await wait(21);
  expect(getOpenRoutes()).toEqual(['KYCWait']);
  expect(countQuestions()).toBeGreaterThan(2);

  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  // Taken after the press, so that a question sent later would show as a difference.
  const questions = countQuestions();
  await wait(20);
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);
  expect(countQuestions()).toBe(questions);
});

test.each([
  ['the camera', { status: 4 }, 'Camera', ['KYCSuccess', 'Camera']],
  ['the photos, which are wanted again', { status: 3 }, 'KYCPassport', ['KYCPassport']],
  ['a notification about the same outcome', { status: 4 }, 'KYCSuccess', ['KYCSuccess']],
] as const)(
  'the outcome leaves alone what was opened meanwhile: %s',
  async (_case, answer, route, routes) => {
    await startWaiting(answer);
    // Opened before the first question, so the outcome arrives while another page is on top.
    act(() => NavigationService.navigate(route));
    await wait(6);
    expect(getOpenRoutes()).toEqual(routes);
  },
);

// The customer is registered from the start, so status 4 alone is no outcome and the scoring
// status decides. In the last case the status is 2 for a while; its return to 4 is then the
// outcome itself, and NEED_SCORING plays no part.
test.each([
  ['are accepted', 4, CLIENT_RESCORING_STATUS.SCORING_PASSED, 'KYCSuccess'],
  ['are refused', 4, CLIENT_RESCORING_STATUS.SCORING_FAILED, 'KYCFail'],
  ['change the status meanwhile', 2, CLIENT_RESCORING_STATUS.NEED_SCORING, 'KYCSuccess'],
])('documents that are checked again and %s', async (_case, statusMeanwhile, outcome, route) => {
  const profile = { status: 4, last_id: 1 };
  const answers: Record<string, object> = {
    'client/profile': { ...profile, status: statusMeanwhile },
    'client/getRescoringStatus': { scoringStatus: CLIENT_RESCORING_STATUS.SCORING_IN_PROGRESS },
  };
  await renderScreen('KYCWait', {
    actions: [login({ accessToken: 'token' }), setUserProfileOrigin(profile)],
    answers,
  });
  await wait(21);
  expect(getOpenRoutes()).toEqual(['KYCWait']);

  // Changing the same object changes what the next question, at about 25 seconds, is answered
  // with.
  answers['client/profile'] = profile;
  answers['client/getRescoringStatus'] = { scoringStatus: outcome };
  await wait(6);
  expect(getOpenRoutes()).toEqual([route]);
});

test('a verified customer goes on with what they came for, and is congratulated once', async () => {
  // onSuccess returns this function without calling it, so the test also shows that the success
  // page runs a returned step.
  const openContract = jest.fn(() => NavigationService.navigate('SOS'));
  await startWaiting({ status: 4 }, { onSuccess: () => openContract });
  await wait(6);
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  await wait(1);
  expect(openContract).toHaveBeenCalledTimes(1);
  expect(getOpenRoutes()).toEqual(['SOS']);
});
