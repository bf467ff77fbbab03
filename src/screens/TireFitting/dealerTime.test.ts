/*
 * Checks that moments and zone names come out by the dealership's clock and in the application's
 * language. The moments are tested inside describeInTimeZones, as the phone's own zone must not
 * change them; the zone names use no clock and stand outside.
 */
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { appLanguageCode } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

import { formatDateTime, getTimeZoneFullName } from './dealerTime';

describeInTimeZones(() => {
  // 21:30 UTC and 3 hours make 00:30 of the next day, hence the 13th. `wish` is spread last, so
  // its empty date replaces the full one.
  test.each([
    ['en', {}, '13 October'],
    ['ru', {}, '13 октября'],
    ['ru', { mode: 'time' }, '00:30'],
    ['ru', { mode: 'time', format: 'DD.MM.YYYY' }, '13.10.2023'],
    ['ru', { date: '' }, undefined],
  ] as const)('in "%s" with %j the dealership’s clock shows %s', (lang, wish, text) => {
    appLanguageCode.current = lang;
    expect(formatDateTime({ date: '2023-10-12T21:30:00Z', timeZone: 3, ...wish })).toBe(text);
  });
});

// Atlantis has no text: getLocale gives its key back, and `cityName` steps in.
test.each([
  [{ cityLang: 'moscow', timeZone: 3 }, 'Time of Moscow (GMT+3)'],
  [{ cityLang: 'atlantis', cityName: 'Atlantis', timeZone: 0 }, 'Time of Atlantis (GMT 0)'],
  [{ timeZone: 3 }, ' (GMT+3)'],
])('the time zone of %j is called "%s"', (place, name) => {
  const texts: Record<string, string> = { time_of: 'Time of', moscow_prepositional: 'Moscow' };
  const getLocale = ((key: string) => texts[key] ?? key) as GetLocale;
  expect(getTimeZoneFullName({ ...place, getLocale })).toBe(name);
});
