/*
 * Checks how a time is cut to its full hour and how a period is printed, both inside
 * `describeInTimeZones`.
 */
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { formatRentPeriod, toFullHour } from './rentPeriod';

describeInTimeZones(() => {
  test('a rent begins at a full hour of the city', () => {
    expect(toFullHour('2026-03-05T10:45', 3)).toBe('2026-03-05T10:00');
    // Months count from 0, so this is 5 March, 22:37 UTC. At an offset of 3 it is 01:37 on the
    // 6th: the day moves on as well as the hour.
    jest.useFakeTimers({ now: Date.UTC(2026, 2, 5, 22, 37) });
    expect(toFullHour(undefined, 3)).toBe('2026-03-06T01:00');
    jest.useRealTimers();
  });

  test('a period names its hour once', () => {
    const print = (lang: string) => formatRentPeriod('2026-12-31T18:00', '2027-01-02T18:00', lang);
    expect(print('en')).toBe('31 December — 02 January, 18:00');
    expect(print('ru')).toBe('31 декабря — 02 января, 18:00');
  });
});
