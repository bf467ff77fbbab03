import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { getMonthlyLines } from './getMonthlyLines';

describeInTimeZones(() =>
  test('a bill names what is owed and what comes back, by the clock of the dealership', () => {
    const lines = getMonthlyLines(
      {
        session_id: 'rent',
        date_start: '2026-03-10T00:30:00Z',
        date_end: '2026-03-12T23:30:00Z',
        total_price: 1200,
        total_refund: 38_500,
        debt_mileage: { price: 1200, details: { over_limit: 120, price: 10 } },
      },
      (key) => (key === 'km' ? ' km' : key),
    );
    expect(lines.map(({ title, param }) => [title, param])).toEqual([
      ['the_subscription_period', '10.03.2026 — 12.03.2026'],
      ['additional_mileage', '120 km * 10 ₽ = 1 200 ₽'],
      ['refund', '+ 38 500 ₽'],
    ]);
  }),
);
