/*
 * Checks the pure rules of the country map: distances, which models and dealerships are offered,
 * and which places are in sight at first. Small builders make partial objects with the fields that
 * the rules read, and lists are compared as a string of ids, which tests membership and order at
 * once.
 */
import type { CountryDealership, CountryModel } from '@/api/dealerships';

import {
  filterDealershipsByCar,
  getDistanceBetween,
  getPlacesInSight,
  isInCity,
  sortDealerships,
  sortModels,
  transformDealershipsLocation,
} from './countryMapRules';

const centre = { latitude: 55.75, longitude: 37.6 };
/** So many kilometres north of the centre. */
const north = (km: number) => ({ latitude: 55.75 + km / 111.32, longitude: 37.6 });
const model = (_id: string, daily_price: number, count: number | string) =>
  ({ _id, daily_price, count }) as CountryModel;
const dealership = (_id: string, model_count?: object, coordinates?: [number, number]) =>
  ({ _id, model_count, loc: coordinates && { coordinates } }) as CountryDealership;
const ids = (list: { _id: string }[]) => list.map(({ _id }) => _id).join('');

test('distances are metres, whole ones when asked', () => {
  expect(getDistanceBetween(centre, centre)).toBe(0);
  // A tenth of a degree is 11.13 km at the equator; times the cosine of 55.75°, about 0.563, that
  // gives the 6265 m below.
  const distance = getDistanceBetween(centre, { ...centre, longitude: 37.7 });
  expect(distance).toBeCloseTo(6265.1, 0);
  expect(getDistanceBetween(centre, { ...centre, longitude: 37.7 }, true)).toBe(Math.round(distance));
  expect([isInCity(north(39.9), centre), isInCity(north(40.1), centre)]).toEqual([true, false]);
});

test('free models come first by price, then as the service lists them', () => {
  const models = [model('a', 3000, 1), model('b', 2500, '1'), model('c', 2500, 4), model('d', 1000, '0')];
  // `d` has a count of 0 and drops out. `b` and `c` both cost 2500 and keep their order because
  // the sort is stable; `a` at 3000 comes last.
  expect(ids(sortModels(models))).toBe('bca');
});

test('a dealership is shown for a car that it has, whatever the letters of its name', () => {
  const list = [
    dealership('a', { HARLOW: '2' }),
    dealership('b', { Harlow: 0, Dorna: 1 }),
    dealership('c', { Harlow: '0' }),
    dealership('d'),
  ];
  // `b` has no free Harlow and `c` has the string '0', which counts as none. Without a model asked
  // for, `b` returns thanks to its one Dorna.
  expect(ids(filterDealershipsByCar(list, 'Harlow'))).toBe('a');
  expect(ids(sortDealerships(list))).toBe('ab');
});

test('who has no place is not on the map', () => {
  const [shown, ...others] = transformDealershipsLocation([
    dealership('a', {}, [37.6, 55.7]),
    dealership('b'),
  ]);
  // The input lists longitude first, and `loc` must be gone from the result.
  expect(shown).toEqual({ _id: 'a', model_count: {}, location: { latitude: 55.7, longitude: 37.6 } });
  expect(others).toEqual([]);
});

const customer = north(20);
// Numbers are kilometres north of the centre, with 0 the centre itself. The customer stands at 20,
// so 29 is 9 km away and within the limit of 10, while 31 and 35 are 11 and 15 km away and too
// far.
test.each([
  ['the near ones and the customer', [29, 35], customer, [20, 29]],
  ['all, when none is near', [31, 35], customer, [31, 35]],
  ['all, when nobody knows the customer', [1, 35], undefined, [1, 35]],
  ['a single one and the customer', [35], customer, [20, 35]],
  ['a single one and the centre', [35], undefined, [0, 35]],
  ['nothing new without dealerships', [], customer, []],
])('the map shows %s', (_case, places, whoever, seen) => {
  const dealerships = places.map((km) => ({ location: north(km) }));
  expect(getPlacesInSight(dealerships, centre, whoever)).toEqual(seen.map(north));
});
