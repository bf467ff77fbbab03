/*
 * Checks the printed month of an extension, both for its length and for counting from the start.
 */
import { getNextMonth } from './getNextMonth';

test.each([
  ['2024-04-09T10:00:00.000Z', 'en', '09 April - 08 May 2024'],
  ['2024-04-09T23:30:00.000Z', 'ru', '09 апреля - 08 мая 2024'],
  ['2023-01-31T10:00:00.000Z', 'en', '31 January - 27 February 2023'],
  ['2024-01-31T10:00:00.000Z', 'en', '31 January - 28 February 2024'],
  ['2023-12-12T10:00:00.000Z', 'en', '12 December - 11 January 2024'],
])('a subscription until %s gains, in %s, %s', (end, lang, days) => {
  // With equal dates no month has passed: 31 January 2023 leads to 28 February, and the day before
  // it is printed.
  expect(getNextMonth(end, end, lang)).toBe(days);
});

test.each([
  ['2026-01-31', '2026-02-28', '28 February - 30 March 2026'],
  ['2026-01-31', '2026-03-31', '31 March - 29 April 2026'],
  ['2024-01-10', '2024-04-09', '09 April - 08 May 2024'],
])('months count from the start: after %s and %s comes %s', (start, end, days) => {
  expect(getNextMonth(start, end, 'en')).toBe(days);
});
