/*
 * Checks what is left of a rent and how its end is written, with now held at 12:00 on the
 * dealership's clock.
 */
import { getDurationText, isSubscriptionEnd, renderEndDate } from './rentClock';

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-10T09:00:00Z') })); // noon in Moscow
afterEach(() => jest.useRealTimers());

// Counts are rounded down: 36 hours give 1 day, 5.5 hours give 5, and 2.5 hours past the end give
// −3.
test.each([
  ['2026-03-12T00:00:00.000Z', '1 day'],
  ['2026-03-10T17:30:00.000Z', '5 hours'],
  ['2026-03-10T09:30:00.000Z', '-3 hours'],
])('until %s there are %s', (end, text) => {
  expect(getDurationText(end, 3)).toBe(text);
});

test('a period ends when the clocks of the dealership say so', () => {
  // With offset 3 it is 12:00 and nothing is left, which counts as ended; with offset 2 it is only
  // 11:00.
  const end = '2026-03-10T12:00:00.000Z';
  expect([isSubscriptionEnd(end, 3), isSubscriptionEnd(end, 2), isSubscriptionEnd(undefined, 3)]).toEqual([
    true,
    false,
    false,
  ]);
});

test('a daily rent ends at an hour, a monthly one on a day', () => {
  const end = '2026-03-10T14:00:00.000Z';
  expect(renderEndDate(end, 'country', 'ru')).toBe('10 марта 2026 14:00');
  expect(renderEndDate(end, 'freedom', 'ru')).toBe('10 марта 2026');
});
