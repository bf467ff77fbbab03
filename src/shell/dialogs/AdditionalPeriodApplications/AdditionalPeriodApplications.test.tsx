/*
 * Checks how a decision on an additional period reaches the backend. Each case puts one offer into
 * the store, presses a button and then looks at both the dialog and the recorded calls. The
 * backend answers null when asked for applications, so there is no offer left to show afterwards.
 */
import { act, screen } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { additionalPeriodApplicationsActions } from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';

import { press } from '../../testing/press';
import { renderDialogs } from '../testing/renderDialogs';

const application = {
  title: { en: 'One more month' },
  descriptionHtml: { en: '<p class="first-line">The terms stay.</p>' },
};
const ANSWER = 'reservationSession/resolveAdditionalPeriodApplication';
const FAILED = 'Something went wrong. Please try again later.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['Confirm', true],
  ['Decline', false],
])('%s is sent again until it arrives, and never turns into its opposite', async (name, success) => {
  // The answer reads this flag at every call, so the same button meets a refusal with status 500
  // first and a good answer later.
  let isBroken = true;
  const { sent } = await renderDialogs([additionalPeriodApplicationsActions.setData(application)], {
    [ANSWER]: () => (isBroken ? refusal(500, 'Broken') : { status: 'ok' }),
    'reservationSession/getAdditionalPeriodApplications': null,
  });
  expect(await screen.findByText('The terms stay.')).toBeTruthy();
  await press(name);
  expect(await screen.findByText(FAILED)).toBeTruthy();

  isBroken = false;
  await press(name);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByRole('dialog')).toBeNull();
  // Both calls have to carry the same value: true twice for Confirm, false twice for Decline.
  const decisions = sent.filter(({ method }) => method === ANSWER).map(({ params }) => params.success);
  expect(decisions).toEqual([success, success]);
});

test('an offer that was accepted is not asked about again, although the answer was lost', async () => {
  const { sent } = await renderDialogs([additionalPeriodApplicationsActions.setData(application)], {
    [ANSWER]: loseConnection,
    'reservationSession/getAdditionalPeriodApplications': null,
  });
  await press('Confirm');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByRole('dialog')).toBeNull();
  // One call must do: when the reply alone was lost, the decision isn't sent a second time.
  expect(sent.filter(({ method }) => method === ANSWER)).toHaveLength(1);
});
