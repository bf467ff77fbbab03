/*
 * Checks when `useAnswer` asks, which answer it keeps and which problem it reports.
 * `createBackend` holds each question open until the test answers it by its index, so answers can
 * come late or out of order. `load` renders the hook over it with the city as the only listed
 * value. `see` waits for a state; a short sleep before it gives an unwanted change time to show
 * up.
 */
import { render, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { sleep } from '@packages/ui-kit/sleep';
import { browserPhone } from '@platform/browserPhone';

import { LoadingPart } from './loading/LoadingPart';
import { useAnswer } from './useAnswer';

afterEach(() => phone.network.online());

/** A question whose answers the test gives, one by one. */
function createBackend() {
  const waiting: PromiseWithResolvers<unknown>[] = [];
  const asked: string[] = [];
  return {
    asked,
    question(city: string) {
      asked.push(city);
      waiting.push(Promise.withResolvers());
      return waiting.at(-1)!.promise;
    },
    answer: (number: number, answer: unknown) => waiting[number].resolve(answer),
  };
}

function load({ every }: { every?: number } = {}) {
  const backend = createBackend();
  const hook = renderHook(({ city }) => useAnswer(() => backend.question(city), [city], { every }), {
    initialProps: { city: 'moscow' },
  });
  const see = (answer: unknown, problem?: string) =>
    waitFor(() => expect(hook.result.current).toMatchObject({ answer, problem }));
  return { ...backend, ...hook, see };
}

test('a new value drops the old answer, and the newest question wins', async () => {
  const { answer, asked, result, rerender, see } = load();
  answer(0, ['Dorna']);
  await see(['Dorna']);

  rerender({ city: 'kazan' });
  // No waiting here: the hook resets its state while rendering, so the old answer is gone as soon
  // as the city differs.
  expect(result.current.answer).toBeUndefined();
  rerender({ city: 'perm' });
  answer(2, ['Vanto']);
  await see(['Vanto']);
  // Question 1, for kazan, is answered after question 2, for perm. The change of city has cleaned
  // up its effect, so the late answer is dropped.
  answer(1, ['Solis']);
  await sleep(20);
  await see(['Vanto']);
  expect(asked).toEqual(['moscow', 'kazan', 'perm']);
});

test('a reload keeps the good answer in sight, also when it fails', async () => {
  const { answer, asked, result, see } = load();
  answer(0, [1]);
  await see([1]);
  result.current.reload();
  await waitFor(() => expect(asked).toHaveLength(2));
  expect(result.current.answer).toEqual([1]);
  // `undefined` is no good answer. With `[1]` already there, the hook keeps it and reports no
  // problem.
  answer(1, undefined);
  await sleep(20);
  await see([1]);

  result.current.reload();
  await waitFor(() => expect(asked).toHaveLength(3));
  answer(2, [2]);
  await see([2]);
});

test('it asks again some time after each answer, until the screen closes', async () => {
  const { answer, asked, see, unmount } = load({ every: 30 });
  await sleep(60);
  // Twice the interval has passed, but it runs from an answer, not from a question, and none has
  // come yet.
  expect(asked).toHaveLength(1);
  answer(0, undefined);
  await see(undefined, 'failed');
  await waitFor(() => expect(asked).toHaveLength(2));
  answer(1, [1]);
  await see([1]);
  unmount();
  const { length } = asked;
  await sleep(60);
  expect(asked).toHaveLength(length);
});

test.each([
  ['waits for the network', () => sleep(1500).then(() => [1])],
  ['fails without one', async () => (browserPhone.traits.isOnline ? [1] : undefined)],
])('a question that %s says so, and follows when the network returns', async (_case, question) => {
  phone.network.offline();
  const { result } = renderHook(() => useAnswer(question, []));
  // The limit lies below the hook's poll of 1000 ms, so the first look at the network has to
  // report it, even while the slow question is still silent.
  await waitFor(() => expect(result.current.problem).toBe('offline'), { timeout: 200 });
  phone.network.online();
  await waitFor(() => expect(result.current).toMatchObject({ answer: [1], problem: undefined }));
});

test('what could not be loaded can be asked for again', async () => {
  const question = jest.fn().mockRejectedValueOnce(new TypeError('Broken')).mockResolvedValue('Here it is');
  function Page() {
    // `reload` is taken out because the rest already carries the same function as `onRetry`.
    const { answer, reload: _reload, ...loading } = useAnswer<string>(question, []);
    return answer ?? <LoadingPart {...loading} />;
  }
  render(<Page />);
  await userEvent.click(await screen.findByRole('button'));
  expect(await screen.findByText('Here it is')).toBeTruthy();
  expect(question).toHaveBeenCalledTimes(2);
});
