/*
 * Checks how a last day is turned into added days and a daily price, on one fixed rent from 5 to 8
 * March. The table runs in several time zones, as the result must not depend on the device's own.
 */
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { getExtensions } from './getExtensions';

/**
 * The late hour is deliberate bait for time zones: east of UTC this end already falls on 9 March,
 * yet it has to count as the 8th.
 */
const rent = { date_start: '2026-03-05T10:00:00.000Z', date_end: '2026-03-08T23:00:00.000Z' };
/**
 * The bands overlap at 6 and leave 14 out. So 11 March, 6 days after the start, fits two bands,
 * and 19 March, 14 days after it, fits none.
 */
const bands = [
  { type: '1_2_DAY', period: [1, 2], price: 3000 },
  { type: '3_6_DAY', period: [3, 6], price: 2600 },
  { type: '7_13_DAY', period: [6, 13], price: 2300 },
  { type: '14_30_DAY', period: [15, 30], price: 2000 },
].map((band) => ({ ...band, period: band.period as [number, number] }));

/**
 * The map is keyed by the bare day, so an hour in the offered day is cut off before the lookup.
 */
const find = (day: string, countryPrices = bands, status = 'POSSIBLE') =>
  getExtensions({ countryItems: [{ dts: day, status }], countryPrices }, rent).get(day.slice(0, 10));

describeInTimeZones(() => {
  test.each([
    ['the whole rent decides the price of a day', '2026-03-09', { days: 1, price: 2600 }],
    ['of two bands the first one counts', '2026-03-11', { days: 3, price: 2600 }],
    ['a band ends with its last day', '2026-03-18', { days: 10, price: 2300 }],
    ['a day without a price can’t be chosen', '2026-03-19', undefined],
    ['the longest rents have no limit', '2026-05-05', { days: 58, price: 2000 }],
    ['a day may come with its hour', '2026-03-09T00:00:00.000Z', { days: 1, price: 2600 }],
    ['the present end is no extension', '2026-03-08', undefined],
  ])('%s', (_case, day, extension) => expect(find(day)).toEqual(extension));
});

test('what the service does not offer can’t be chosen', () => {
  // The day and its band would fit here; the status alone keeps it out.
  expect(find('2026-03-09', bands, 'PAYED')).toBeUndefined();
  expect(find('2026-03-09', [])).toBeUndefined();
});
