/*
 * Drives the `run` function of `useAction` through overlapping presses, failing answers, a missing
 * network and a closed screen. `act` renders the hook around a mocked action with one fixed
 * answer, and the tests read which calls reach the action, the callbacks and the toast. The toast
 * spy and the phone's network are shared state, so one is cleared before each test and the other
 * restored after it.
 */
import { renderHook, waitFor } from '@testing-library/react';

import { toast } from '@platform/toast';

import { useAction } from './useAction';

const showToast = jest.spyOn(toast, 'show').mockImplementation(() => undefined);
beforeEach(() => showToast.mockClear());
afterEach(() => phone.network.online());

function act(answer: unknown) {
  const send = jest.fn(async (_door: string) => answer);
  const onDone = jest.fn();
  const { result, unmount } = renderHook(() => useAction(send, { onDone }));
  return { send, onDone, result, unmount };
}

test('three quick presses act once, and the next one acts again', async () => {
  const { send, onDone, result } = act({ success: true });
  // All three start before the first has an answer. The first sets the busy ref synchronously, so
  // the other two return at once without sending.
  await Promise.all([result.current.run('left'), result.current.run('left'), result.current.run('left')]);
  expect(send.mock.calls).toEqual([['left']]);
  expect(onDone.mock.calls).toEqual([[{ success: true }]]);

  await result.current.run('right');
  expect(send).toHaveBeenCalledTimes(2);
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  ['false', async () => false, undefined],
  ['no answer', async () => undefined, undefined],
  ['an exception', () => Promise.reject(new TypeError('Broken')), undefined],
  ['a refusal', async () => ({ code: 402, message: 'busy' }), { code: 402, message: 'busy' }],
  [
    'an error of the backend',
    async () => ({ status: 'error', error: { code: 409 }, isFetchApiError: true }),
    { code: 409 },
  ],
  [
    'a failure of the request layer',
    async () => ({ status: 'error', error: new Error('Broken'), isFetchApiError: true }),
    undefined,
  ],
])('%s is a failure, and the button is free again', async (_case, failing, told) => {
  const onDone = jest.fn();
  const onFailed = jest.fn();
  const { result, rerender } = renderHook((options) => useAction<[], unknown>(failing, options), {
    initialProps: { onDone } as Parameters<typeof useAction<[], unknown>>[1],
  });
  await result.current.run();
  expect(showToast).toHaveBeenCalledTimes(1);

  rerender({ onDone, onFailed });
  await result.current.run();
  expect(onFailed.mock.calls).toEqual([['failed', told, expect.any(Function)]]);
  // Still the one toast from the first run: `onFailed` takes its place, and this mock never calls
  // `tell`.
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(onDone).not.toHaveBeenCalled();
  await waitFor(() => expect(result.current.isRunning).toBe(false));
});

test('without a network nothing is sent, not later either', async () => {
  const { send, result } = act({ success: true });
  phone.network.offline();
  await result.current.run('left');
  expect(showToast).toHaveBeenCalledTimes(1);
  phone.network.online();
  expect(send).not.toHaveBeenCalled();
});

test('who has left is told of a failure only', async () => {
  // The good answer goes first and leaves the count at 0, so the single toast after the second
  // round comes from the failure.
  for (const answer of [{ success: true }, undefined]) {
    const { onDone, result, unmount } = act(answer);
    // Not awaited yet, so that the screen is already closed when the answer is judged.
    const running = result.current.run('left');
    unmount();
    await running;
    expect(onDone).not.toHaveBeenCalled();
    expect(showToast).toHaveBeenCalledTimes(answer ? 0 : 1);
  }
});
