/*
 * Checks the rounding of distances, the order of sorted dealerships and the filter by stock. The
 * dealerships built here share the centre's longitude, so how far away they are depends on
 * latitude alone.
 */
import type { FreedomDealership } from '@/api/dealerships';

import { distanceInKmBetweenEarthCoordinates, filterDCWithCount, sortDC } from './dealershipRules';

const centre = { latitude: 55.751244, longitude: 37.618423 };
const at = (last_id: number, latitude: number, more: Partial<FreedomDealership> = {}): FreedomDealership => ({
  last_id,
  enum: `D${last_id}`,
  loc: { coordinates: [centre.longitude, latitude] },
  ...more,
});

test('distances are kilometres with one decimal', () => {
  expect(distanceInKmBetweenEarthCoordinates(centre, { latitude: 55.8, longitude: 37.7 })).toBe(7.4);
});

test('the nearest come first, equally far ones as the backend lists them', () => {
  // Dealerships 2 and 3 are equally far and keep their listed order because sort is stable. Number
  // 5 has no loc and drops out, so four remain.
  const list = [at(1, 55.9), at(2, 55.8), at(3, 55.8), at(4, 55.76), at(5, 0, { loc: undefined })];
  const sorted = sortDC(list, centre);
  expect(sorted.map(({ last_id }) => last_id)).toEqual([4, 2, 3, 1]);
  expect(sorted[1]).toMatchObject({ distance: 5.4, location: { latitude: 55.8, longitude: 37.618423 } });
});

test('only the asked kind of cars counts', () => {
  const list = [
    at(1, 55, { details: { vehicles_count: 2, vehicles_count_preorder: 0 } }),
    at(2, 55, { details: { vehicles_count: 0, vehicles_count_preorder: 1 } }),
    at(3, 55),
  ];
  // Dealership 3 has no details, which counts as zero cars of either kind.
  expect(filterDCWithCount(list, 'vehicles_count')).toEqual([list[0]]);
  expect(filterDCWithCount(list, 'vehicles_count_preorder')).toEqual([list[1]]);
});
