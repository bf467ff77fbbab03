/*
 * Opens the messages screen against prepared answers and checks how messages split into new and
 * read, which ids are reported as read, and what happens to the counters in the store. The tests
 * start from `openMessages`, which logs in, seeds the counters and hands back the recorded
 * requests. Filled and empty lists, failed loads and an answer that comes too late are covered.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { ClientMessage } from '@/api/messages';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserMessages } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';

const counters = { total: 3, read: 1, unread: 2 };
const noCounters = { total: 0, read: 0, unread: 0 };

const message = (_id: string, read: boolean): ClientMessage => ({
  _id,
  title: `Message ${_id}`,
  date: '2024-03-03T09:05:00',
  read,
});

async function openMessages(messages: unknown) {
  const { sent } = await renderScreen('CenterNotifications', {
    answers: { 'client/messages': messages, 'client/messagesSetRead': { status: 'ok' } },
    actions: [login({ accessToken: 'token' }), setUserMessages(counters)],
  });
  // A function, since requests go on arriving in `sent` after the screen has opened. It gives one
  // list of ids per request: `[['b', 'c']]` is a single request for two messages.
  const markings = () =>
    sent.filter(({ method }) => method === 'client/messagesSetRead').map(({ params }) => params.messages);
  return { sent, markings };
}

/** Headings of sections and titles of messages, from the top. */
const shown = () => screen.queryAllByText(/^(New|Read|Message \w)$/).map(({ textContent }) => textContent);

test.each([
  [
    'new and read ones',
    [message('a', true), message('b', false), message('c', false)],
    ['New', 'Message b', 'Message c', 'Read', 'Message a'],
    ['b', 'c'],
  ],
  ['only new ones', [message('a', false)], ['New', 'Message a'], ['a']],
  ['only read ones', [message('a', true)], ['Read', 'Message a'], []],
])('%s stand in their sections and are marked once', async (_case, messages, expected, marked) => {
  const { markings } = await openMessages(messages);
  // The counters were seeded with 2 unread, so zeros show that the screen has reset them.
  await waitFor(() => expect(store.getState().profile.userMessages).toEqual(noCounters));

  // Leaving the tab and coming back would expose a second marking, or messages moving from "New"
  // to "Read".
  await userEvent.click(screen.getByRole('tab', { name: 'Chat with Operator' }));
  await userEvent.click(screen.getByRole('tab', { name: 'Messages' }));
  // With only read messages this expects `[[]]`: one request without ids, not the absence of a
  // request.
  expect(markings()).toEqual([marked]);
  expect(shown()).toEqual(expected);
  expect(screen.getAllByText('09:05, 3 March 2024')).toHaveLength(messages.length);
});

test('without messages there is nothing to mark', async () => {
  const { sent, markings } = await openMessages([]);
  await waitFor(() => expect(sent).toContainEqual(expect.objectContaining({ method: 'client/messages' })));
  // Waits for loading to end, as the checks for nothing shown or marked would pass too early
  // otherwise.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(shown()).toEqual([]);
  expect(markings()).toEqual([]);
  expect(store.getState().profile.userMessages).toEqual(counters);
});

test.each([
  ['are refused', () => refusal(500, 'Broken')],
  ['are lost with the connection', loseConnection],
  ['are no list', () => 'nonsense'],
])('messages that %s can be asked for again', async (_case, fail) => {
  let tries = 0;
  // `tries++` gives 0 on the first request, which fails, and 1 on the second, which gets the list.
  const { markings } = await openMessages(() => (tries++ ? [message('a', false)] : fail()));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(markings()).toEqual([]);
  await userEvent.click(retry);
  expect(await screen.findByText('Message a')).toBeTruthy();
  await waitFor(() => expect(markings()).toEqual([['a']]));
});

test('messages that come after the customer has left count as unread', async () => {
  const answer = Promise.withResolvers();
  const { sent, markings } = await openMessages(() => answer.promise);
  await waitFor(() => expect(sent).toContainEqual(expect.objectContaining({ method: 'client/messages' })));
  await userEvent.click(screen.getByRole('button', { name: 'Main' }));
  await waitFor(() => expect(screen.queryByRole('tab')).toBeNull());
  answer.resolve([message('a', false)]);
  // Leaves time for an unwanted marking to be sent before checking that there is none.
  await act(() => sleep(50));
  expect(markings()).toEqual([]);
});
