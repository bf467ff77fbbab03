/*
 * Checks the arithmetic of a daily bill, first hours and kilometres alone, then a whole bill in
 * several time zones.
 */
import { NBSP } from '@/base/NBSP';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { calculateHours, calculateMileage, getDailyLines } from './getDailyLines';

// Two and a half hours lose one and are cut from 1.5 to 1. Half an hour gives -0.5, cut to -0,
// which `toBe` would tell apart from 0.
test.each([
  ['10:00', '13:00', 3],
  ['10:00', '12:30', 1],
  ['10:00', '10:30', 0],
])('paid until %s, returned at %s', (paid, end, hours) => {
  expect(calculateHours(`2026-03-10T${paid}:00Z`, `2026-03-10T${end}:00Z`)).toBe(hours);
});

// The paid way ends at 1500, and the distance from it counts in both directions: 1300 gives 200.
test.each([
  [1600, 100],
  [1300, 200],
  [1620.4, 120.4],
])('500 km paid from 1000 on, returned at %s', (end, difference) => {
  expect(calculateMileage(500, 1000, end)).toBe(difference);
});

describeInTimeZones(() =>
  test('each part is owed or refunded, and refunded hours count in the refund alone', () => {
    // Both times lie near midnight UTC, where a shift to local time would change the date.
    const lines = getDailyLines(
      {
        session_id: 'rent',
        date_start: '2026-03-10T00:30:00Z',
        date_end: '2026-03-12T23:30:00Z',
        total_price: 700,
        total_refund: 5000,
        gasoline: { start: 40.3, end: 30.1, debt: 700 },
        mileage: { start: 1000, end: 1100, debt: 0, refund: 1200 },
        days: { end_payed: '2026-03-14', end: '2026-03-12', debt: 0, refund: 3800 },
      },
      (key) => key,
    );
    expect(lines.map(({ title, param }) => [title, param.replaceAll(NBSP, ' ')])).toEqual([
      ['the_subscription_period', '10.03.2026 — 12.03.2026'],
      ['fuel_shortage', '-10.2 liters / 700 ₽'],
      ['additional_mileage', '+ 1 200 ₽'],
      ['refund', '+ 5 000 ₽'],
    ]);
  }),
);
