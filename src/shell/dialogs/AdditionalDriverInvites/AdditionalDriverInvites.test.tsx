/*
 * Plays the dialogue of an invitation against a faked backend. `renderInvites` puts two
 * invitations into the store and sets the backend's answers by method name; the helpers then press
 * and type like a customer, and `sent` holds the calls that were made. Fake timers let a test pass
 * over waits at once. Besides the good way, the cases cover failures, lost answers and a list that
 * changes while an answer is under way.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { additionalDriverInvitesActions } from '@/store/additionalDriverInvites/additionalDriverInvitesSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

import { press } from '../../testing/press';
import { renderDialogs } from '../testing/renderDialogs';

/**
 * First name and plate are in lower case here, while the dialog is expected to print "Дарья K."
 * and "А 123 ВС 77".
 */
const invite = {
  sessionId: 'session-1',
  tenant: { first_name: 'дарья', last_name: 'Kim' },
  vehicle: { license: 'а123вс77' },
};
/**
 * Has neither a surname nor a vehicle, so the dialog has to cope without them.
 */
const otherInvite = { sessionId: 'session-2', tenant: { first_name: 'Ivan' } };

const LIST = 'client/receivingInvitations';
const ANSWER = 'vehicle/acceptOrRejectAddDriver';

const typeDigits = (value: string) =>
  fireEvent.change(screen.getByPlaceholderText('9999'), { target: { value } });
/**
 * `getByRole` throws when there is no such button, so a missing one can't pass for a disabled one.
 */
const isEnabled = (name: string) => !screen.getByRole('button', { name }).hasAttribute('disabled');

const renderInvites = (answers: Record<string, unknown>) =>
  renderDialogs(
    [
      setUserProfileOrigin({ number: 79001234567 }),
      additionalDriverInvitesActions.setAll([invite, otherInvite]),
    ],
    answers,
  );

async function accept() {
  await press('Confirm');
  typeDigits('4567');
  await press('Confirm request');
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('whoever knows the end of their number becomes a driver, and is asked about the next car', async () => {
  // The new list lacks session-1, which is why Ivan's invitation comes up after "OK".
  const { sent } = await renderInvites({ [ANSWER]: { status: 'ok' }, [LIST]: [otherInvite] });
  expect(await screen.findByText(/Дарья\sK\. invites you .* А\s123\sВС\s77/)).toBeTruthy();

  await press('Confirm');
  expect(screen.getByText(/\+7\s900\s123\s\*\*\s\*\*/)).toBeTruthy();
  // One digit too few, then the right length with a wrong last digit.
  for (const wrong of ['456', '4568']) {
    typeDigits(wrong);
    expect(isEnabled('Confirm request')).toBe(false);
  }
  typeDigits('4567');
  await press('Confirm request');
  expect(await screen.findByText(/You became the additional driver of the car А\s123\sВС\s77/)).toBeTruthy();
  expect(sent.filter(({ method }) => method === ANSWER).map(({ params }) => params)).toEqual([
    { method: ANSWER, success: true, sessionId: 'session-1' },
  ]);

  await press('OK');
  expect(await screen.findByText(/^Ivan invites you/)).toBeTruthy();
});

test.each([
  ['accepting', accept, 'Confirm request'],
  [
    'declining',
    async () => {
      await press('Decline');
      await press('Do not become an additional driver');
    },
    'Do not become an additional driver',
  ],
])('%s fails: the customer is told, and can try again or leave', async (_way, answer, again) => {
  // No answer is set for `ANSWER`, so the call fails. The follow-up checks can't rescue it either:
  // no active drivings are given, and session-1 is still in the list.
  const { sent } = await renderInvites({ [LIST]: [invite, otherInvite] });
  await answer();
  expect(await screen.findByText('Something went wrong. Please try again later.')).toBeTruthy();

  await press(again);
  await screen.findByText('Something went wrong. Please try again later.');
  // One call for the first try and one for the repeat.
  expect(sent.filter(({ method }) => method === ANSWER)).toHaveLength(2);

  await press('Close');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('whoever may drive the car is congratulated, although the answer was lost', async () => {
  // The reply gets lost, but session-1 is among the active drivings, which `acceptOnce` takes as
  // success.
  await renderInvites({
    [ANSWER]: loseConnection,
    'driving/getActiveDrivings': [{ session_id: 'session-1' }],
  });
  await accept();
  expect(await screen.findByText(/You became the additional driver/)).toBeTruthy();
});

test('who has declined is asked no more, although the answer was lost', async () => {
  // The empty list no longer holds session-1, which `declineOnce` takes as a refusal that arrived.
  await renderInvites({ [ANSWER]: loseConnection, [LIST]: [] });
  await press('Decline');
  await press('Do not become an additional driver');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('nobody is congratulated on an invitation that was not the answered one', async () => {
  // Holds the answer back, so that the list can be replaced before it arrives.
  const answer = Promise.withResolvers();
  await renderInvites({ [ANSWER]: () => answer.promise });
  await accept();
  // Now session-2 comes first. When session-1 is answered well, `onDone` compares the two ids,
  // finds them different and skips the congratulations.
  act(() => void store.dispatch(additionalDriverInvitesActions.setAll([otherInvite])));
  await act(async () => answer.resolve({ status: 'ok' }));
  expect(await screen.findByText(/^Ivan invites you/)).toBeTruthy();
});
