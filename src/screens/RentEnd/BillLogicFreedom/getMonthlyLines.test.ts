/*
 * Checks the rows of a monthly bill that has extra kilometres and a refund but no fine.
 */
import { NBSP } from '@/base/NBSP';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { getMonthlyLines } from './getMonthlyLines';

describeInTimeZones(() =>
  test('a bill names what is owed and what comes back, by the clock of the dealership', () => {
    // Both times lie half an hour from midnight UTC: an hour behind would make the start 9 March,
    // an hour ahead would make the end 13 March.
    const lines = getMonthlyLines(
      {
        session_id: 'rent',
        date_start: '2026-03-10T00:30:00Z',
        date_end: '2026-03-12T23:30:00Z',
        total_price: 12_000,
        total_refund: 38_500,
        debt_mileage: { price: 12_000, details: { over_limit: 1200, price: 10 } },
      },
      (key) => (key === 'km' ? ' km' : key),
    );
    expect(lines.map(({ title, param }) => [title, param.replaceAll(NBSP, ' ')])).toEqual([
      ['the_subscription_period', '10.03.2026 — 12.03.2026'],
      ['additional_mileage', '1 200 km * 10 ₽ = 12 000 ₽'],
      ['refund', '+ 38 500 ₽'],
    ]);
  }),
);
