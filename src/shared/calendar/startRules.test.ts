import { addDays, cityToday } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { getMonthAheadRule, getPreOrderRule } from './startRules';

afterEach(() => jest.useRealTimers());

/** The first and the last of the coming days for which something holds. */
function getEnds(holds: (day: ClockTime) => boolean) {
  const days = Array.from({ length: 150 }, (_, count) => addDays(cityToday(0), count - 10)).filter(holds);
  return [days[0], days.at(-1)];
}

describeInTimeZones(() => {
  test.each([
    // hours from UTC, now, free days, possible starts
    [0, '2026-03-10T14:00Z', ['2026-03-12', '2026-04-10'], ['2026-03-12', '2026-04-10']],
    [3, '2026-03-10T11:00Z', ['2026-03-12', '2026-04-10'], ['2026-03-11', '2026-04-10']],
    // At two in the morning in Moscow the day a month ahead has not begun in Greenwich.
    [3, '2026-03-09T23:00Z', ['2026-03-12', '2026-04-10'], ['2026-03-11', '2026-04-09']],
    [10, '2026-03-31T15:00Z', ['2026-04-03', '2026-05-01'], ['2026-04-02', '2026-04-30']],
    // 31 January and a month is 3 March.
    [3, '2026-01-31T09:00Z', ['2026-02-02', '2026-03-03'], ['2026-02-01', '2026-03-03']],
    [3, '2028-01-31T09:00Z', ['2028-02-02', '2028-03-02'], ['2028-02-01', '2028-03-02']],
  ])('%d hours from UTC at %s a rent can start within a month', (timezone, now, free, possible) => {
    jest.useFakeTimers({ now: new Date(now) });
    const rule = getMonthAheadRule(timezone);
    expect(getEnds(rule.isFree)).toEqual(free);
    expect(getEnds(rule.canStart)).toEqual(possible);
  });

  test('a car that is not in stock takes its time', () => {
    jest.useFakeTimers({ now: new Date('2026-06-01T10:00Z') });
    const rule = getPreOrderRule(0, { min: 0, max: 30, minPreorder: 5, maxPreorder: 60 });
    expect(getEnds(rule.isFree)).toEqual(['2026-06-06', '2026-07-31']);
    expect(getEnds(rule.canStart)).toEqual(['2026-06-08', '2026-07-31']);
  });
});

test('nothing is free before the time to bring a car is known', () => {
  const rule = getPreOrderRule(3, undefined);
  expect([getEnds(rule.isFree), getEnds(rule.canStart)]).toEqual([
    [undefined, undefined],
    [undefined, undefined],
  ]);
});
