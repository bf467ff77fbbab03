import { act, renderHook } from '@testing-library/react';

import { usePinEntry } from './usePinEntry';

/** Types one entry to its end, then these digits on the pad that follows it, so many milliseconds apart. */
function typeOn(entry: string, digits: string, gap: number) {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  for (const pad of [entry, digits]) {
    const { result } = renderHook(() => usePinEntry());
    for (const digit of pad) {
      act(() => result.current.handleChangePin(digit));
      clock.mockReturnValue(Date.now() + gap);
    }
    if (pad === digits) return result.current.pin;
  }
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['counts all digits of hasty fingers', '1357', '1357', 100, '1357'],
  ['leaves out the second of two quick presses', '1357', '71', 100, '1'],
  ['takes the same digit again once there was time to see the page', '1357', '7', 400, '7'],
])('the next pad %s', (_does, entry, digits, gap, pin) => {
  expect(typeOn(entry, digits, gap)).toBe(pin);
});
