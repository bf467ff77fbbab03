/*
 * Checks the rules for daily rents with the clock held on 2 March 2026 in Moscow: from which hour
 * a car can be ready, which days may start or end a rent, and whether an earlier choice still
 * stands. Busy days are bare day numbers and so apply to every month, while closed days are full
 * dates.
 */
import { addDays, cityToday } from '@/base/days';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { LAST_HOUR, getDailyRule, getFirstHour } from './dailyPeriod';

const MOSCOW = 3;
/**
 * The offset in the string is the same as `MOSCOW`, so the given time is the city's own.
 */
const setClock = (time: string) => jest.useFakeTimers({ now: new Date(`2026-03-02T${time}:00+03:00`) });
const getRule = (closedDays: string[] = [], busyDays: string[] = []) =>
  getDailyRule(MOSCOW, { closedDays, busyDays });

beforeEach(() => setClock('12:00'));
afterEach(() => jest.useRealTimers());

describeInTimeZones(() => {
  test.each([
    ['08:59', undefined, 9],
    ['09:00', 10, 9],
    ['15:10', 16, 9],
    ['18:59', 19, 9],
    ['19:00', undefined, 9],
    ['23:30', undefined, 9],
  ])('at %s in Moscow a car can be ready tomorrow from %s, then from %s', (time, ...expected) => {
    setClock(time);
    const days = [1, 2].map((count) => addDays(cityToday(MOSCOW), count));
    const hours = days.map((day) => getFirstHour(day, MOSCOW));
    // An hour past `LAST_HOUR` means that the day has none left, as for tomorrow from 19:00 on.
    expect(hours.map((hour) => (hour <= LAST_HOUR ? hour : undefined))).toEqual(expected);
    // `isPressable` is passed on without its object, so it must not rely on `this`.
    expect(days.map(getRule().isPressable)).toEqual(expected.map(Boolean));
  });

  // 03:00 in Moscow is midnight in UTC. The last start is ten days after the UTC date: 1 March
  // gives the 11th, 2 March the 12th.
  test.each([
    ['02:59', '2026-03-11'],
    ['03:01', '2026-03-12'],
  ])('at %s the last day for a start is %s', (time, last) => {
    setClock(time);
    const rule = getRule();
    expect(rule.choose(last, {})).toEqual({ start: last });
    expect(rule.choose(addDays(last, 1), {})).toEqual({});
  });
});

const start = '2026-03-08';
const end = '2026-03-11';

test.each([
  ['a day is the start', '2026-03-05', {}, { start: '2026-03-05' }],
  ['a busy day is none', '2026-03-07', {}, {}],
  ['the start again is no end', start, { start }, 'too short'],
  ['two days are too short', '2026-03-10', { start }, 'too short'],
  ['three days are enough', end, { start }, { start, end }],
  ['a rent may end after the time to start', '2026-04-06', { start }, { start, end: '2026-04-06' }],
  ['a busy day changes nothing', '2026-04-07', { start, end }, { start, end }],
  ['a third day is a new start', '2026-03-09', { start, end }, { start: '2026-03-09' }],
  ['a late one begins anew', '2026-03-20', { start, end }, {}],
])('%s', (_case, day, before, after) => {
  // '07' blocks 7 March as well as 7 April.
  expect(getRule([], ['07']).choose(day, before)).toEqual(after);
});

const chosen = { start: '2026-03-03', end: '2026-03-06' };

test.each([
  ['stands', [], [], '12:00', chosen],
  ['falls with a closed start', ['2026-03-03'], [], '12:00', {}],
  ['may end on a closed day', ['2026-03-06'], [], '12:00', chosen],
  ['falls with a busy day in it', [], ['05'], '12:00', {}],
  ['falls with a busy end', [], ['06'], '12:00', {}],
  ['falls when its first day has run out of hours', [], [], '19:00', {}],
])('a choice %s', (_case, closedDays, busyDays, time, left) => {
  setClock(time);
  expect(getRule(closedDays, busyDays).keepPossible(chosen)).toEqual(left);
});

test('what is pale can’t be chosen now', () => {
  // Sixty days, from 2 March to 30 April, reach past the last possible end.
  const days = Array.from({ length: 60 }, (_, count) => addDays('2026-03-02', count));
  const getFree = (period: object, busyDays = ['07']) => {
    const rule = getRule(['2026-03-05'], busyDays);
    return days.filter((day) => rule.isFree(day, period)).map((day) => day.slice(5));
  };
  // The 5th is closed and still counts as free: `isFree` leaves closed days out of account, and
  // the calendar is given them separately.
  expect(getFree({})).toEqual(
    ['03', '04', '05', '06', '08', '09', '10', '11', '12'].map((day) => `03-${day}`),
  );
  // With both ends set the next press is a new start, so the same days are free as at the
  // beginning.
  expect(getFree({ start, end })).toEqual(getFree({}));
  const ends = getFree({ start }, []);
  // From 8 March the ends run from 3 to 30 days later.
  expect([ends[0], ends.at(-1)]).toEqual(['03-11', '04-07']);
  expect(getFree({ start: '2026-03-03' }).at(-1)).toBe('03-06'); // the next day is busy
});
