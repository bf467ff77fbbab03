/*
 * Types on two pads in turn, with a clock set by hand, to see how the end of one entry affects the
 * start of the next. The last press outlives the hook, so the second pad still knows it.
 */
import { act, renderHook } from '@testing-library/react';

import { usePinEntry } from './usePinEntry';

/** Types these digits on a new pad, so many milliseconds apart. */
function typeDigits(digits: string, gap: number) {
  const { result } = renderHook(() => usePinEntry());
  for (const digit of digits) {
    act(() => result.current.handleChangePin(digit));
    // The clock also moves on after the last digit, so the next pad gets its first press `gap`
    // milliseconds later.
    jest.mocked(Date.now).mockReturnValue(Date.now() + gap);
  }
  return result.current.pin;
}

beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(10_000));
afterEach(() => jest.restoreAllMocks());

// The first entry ends with 7. Another 7 after 100 ms is under the limit of 150 and is dropped;
// after 200 ms it counts.
test.each([
  ['counts all digits of hasty fingers', '1357', 100, '1357'],
  ['leaves out the second of two quick presses', '71', 100, '1'],
  ['takes the same digit again from fast fingers', '7', 200, '7'],
])('the pad after an entry %s', (_does, digits, gap, pin) => {
  typeDigits('1357', gap);
  expect(typeDigits(digits, gap)).toBe(pin);
});
