/*
 * Checks the first possible hours and the limits of the week at fixed moments, in several time
 * zones of the device.
 */
import { addDays, cityToday } from '@/base/days';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { canMoveTo, getFirstHour } from './startHours';

const MOSCOW = 3;

afterEach(() => jest.useRealTimers());
const setClock = (time: string) => jest.useFakeTimers({ now: new Date(`2026-02-26T${time}:00+03:00`) });

describeInTimeZones(() => {
  test.each([
    // on the clocks of Moscow; the first hour today, tomorrow, the day after
    ['00:10', 13, 9, 9],
    ['08:59', 13, 9, 9],
    ['10:29', 14, 9, 9],
    ['16:30', 21, 9, 9],
    ['17:01', undefined, 9, 9],
    ['18:00', undefined, 10, 9],
    ['18:01', undefined, 11, 9],
    ['21:00', undefined, 13, 9],
  ])('at %s the car can be ready today at %s, tomorrow at %s, then at %s', (time, ...expected) => {
    setClock(time);
    // Today, tomorrow and the day after. Undefined stands for a day that can't be chosen at all.
    const days = [0, 1, 2].map((count) => addDays(cityToday(MOSCOW), count));
    expect(days.map((day) => (canMoveTo(day, MOSCOW) ? getFirstHour(day, MOSCOW) : undefined))).toEqual(
      expected,
    );
  });

  test.each([
    ['02:59', '2026-03-04'],
    ['03:01', '2026-03-05'],
  ])('at %s the last day is %s', (time, last) => {
    // 5 March begins at 03:00 in Moscow. That is over seven days ahead at 02:59 and under seven at
    // 03:01, so the last day moves on by one.
    setClock(time);
    expect(canMoveTo(last, MOSCOW)).toBe(true);
    expect(canMoveTo(addDays(last, 1), MOSCOW)).toBe(false);
    expect(canMoveTo('2026-02-25', MOSCOW)).toBe(false);
  });
});
