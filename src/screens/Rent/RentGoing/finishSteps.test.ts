/*
 * Checks the notice before a finish and the warning of an early one, with time held at noon in
 * Moscow.
 */
import type { Driving } from '@/api/driving';

import { getFinishNotice, isFinishEarly } from './finishSteps';

const MOSCOW = 3;
/**
 * The `Z` in these dates does not make them UTC here: they are read as the dealership's clock, so
 * a start at 11:55 is five minutes ago.
 */
const rent = (type_order: string, date_start: string, date_end = '2027-06-01T12:00:00.000Z') =>
  ({ type_order, all_dates: { date_start, date_end } }) as Driving;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-10T09:00:00Z') })); // noon in Moscow
afterEach(() => jest.useRealTimers());

test.each([
  ['the first ten minutes are free', '2026-03-10T11:55:00.000Z', 300, 300],
  ['each begun day takes a tenth', '2026-03-09T10:00:00.000Z', 300, 240],
  ['kopecks stay', '2026-03-07T12:00:00.000Z', 123, 86.1],
  ['no crumbs of a kopeck', '2026-03-03T12:00:00.000Z', 59999, 17999.7],
  ['nothing comes back from the tenth day on', '2026-03-01T11:59:59.000Z', 300, undefined],
])('of a Vavova rent %s', (_rule, start, payedTotal, refund) => {
  // From 10:00 the day before until 12:00 are 26 hours, so two begun days: 300 − 30 × 2 = 240.
  const info = { untimely: { session_id: '', total: 0, date_start: '', date_end: '', payedTotal } };
  expect(getFinishNotice(rent('freedom_vavova', start), info, MOSCOW)).toEqual(
    refund === undefined ? undefined : { name: 'endOfSubscription', refund },
  );
});

test('who has thirty whole days left is warned, by the clock of the dealership', () => {
  const until = (end: string, tariff = 'freedom') => isFinishEarly(rent(tariff, '', end), MOSCOW);
  // From noon on 10 March to noon on 9 April are exactly 30 days; a minute less is cut to 29.
  expect(until('2026-04-09T12:00:00.000Z')).toBe(true);
  expect(until('2026-04-09T11:59:00.000Z')).toBe(false);
  expect(until('2026-04-09T12:00:00.000Z', 'freedom_vavova')).toBe(false);
});
