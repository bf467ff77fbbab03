/*
 * Checks through `LoadingPart` that a long wait brings one toast, however many spinners are drawn,
 * and none once the wait has ended.
 */
import { act, render } from '@testing-library/react';

import { toast } from '@platform/toast';

import { LoadingPart } from './loading/LoadingPart';

afterEach(() => jest.useRealTimers());

test('whoever waits for long is told once, and nobody who got an answer', async () => {
  jest.useFakeTimers();
  const show = jest.spyOn(toast, 'showLong');
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

  render(<LoadingPart onRetry={jest.fn()} />).unmount();
  await pass(60_000);
  expect(show).not.toHaveBeenCalled();

  const { unmount } = render(<LoadingPart onRetry={jest.fn()} />);
  await pass(4000);
  const other = render(<LoadingPart onRetry={jest.fn()} />);
  await pass(5000);
  // The first spinner has waited 9 of 10 seconds, the second 5. When the first one's timer fires,
  // it clears the other too.
  expect(show).not.toHaveBeenCalled();
  await pass(60_000);
  expect(show.mock.calls).toEqual([['wait_is_long']]);
  unmount();
  other.unmount();
});
