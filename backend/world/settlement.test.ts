/*
 * Checks that the bill and the application's own `calculateHours` agree on the late hours, around
 * the edge of a full hour.
 */
import { calculateHours } from '@/screens/RentEnd/BillLogicCountry/getDailyLines';

import { accountOf } from './accountOf.ts';
import { HOUR, SECOND } from './dates.ts';
import { dailySettlement } from './settlement.ts';
import { createWorld } from './World.ts';

test.each([
  ['to the millisecond', 0, 3],
  ['and part of a second', 400, 3],
  ['and a second', SECOND, 2],
])('three hours late %s, a daily bill charges the hours that the application names', (_case, more, hours) => {
  // The half second matters: 400 ms earlier is still the same second, so exactly three hours
  // remain.
  const world = createWorld(() => Date.parse('2026-03-02T09:00:00.500Z'));
  const [rent] = accountOf(world, '+79000000029').rents;
  rent.paidUntil = world.now() - 3 * HOUR - more;
  const { days } = dailySettlement(world, rent);
  expect(calculateHours(days.end_payed, days.end)).toBe(hours);
  expect(days.debt).toBe(hours * 450);
});
