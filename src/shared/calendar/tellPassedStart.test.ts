/*
 * Checks on both sides of the moment at which a daily and a monthly start count as passed.
 */
import { toUnixSeconds } from '@/base/days';
import { setClock } from '@/base/testing/setClock';

import { tellPassedStart } from './tellPassedStart';

const KALININGRAD = 2;

// The moment itself counts as passed: a monthly start on 10 March ends exactly at midnight of the
// 11th.
test.each([
  ['daily', 'a minute before its hour', '2026-03-10T13:59+02:00', false],
  ['daily', 'at its hour', '2026-03-10T14:00+02:00', true],
  ['monthly', 'late on its first day', '2026-03-10T23:59+02:00', false],
  ['monthly', 'when that day is over', '2026-03-11T00:00+02:00', true],
] as const)('a %s rent is looked at %s', (tariff, _moment, now, hasPassed) => {
  setClock(now);
  const start = toUnixSeconds(tariff === 'daily' ? '2026-03-10T14:00' : '2026-03-10', KALININGRAD);
  expect(tellPassedStart(start, tariff, (key) => key)).toBe(hasPassed);
});
