/*
 * Checks the range of start days that getStartDays works out, first with cases that give a first
 * and a last day, then with cases that give none. The fixtures are spread and changed per case, so
 * a new field in the base objects reaches all cases built on them.
 */
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';

import { getStartDays } from './getStartDays';

/**
 * The three tariffs have different borders, so a case fails if the wrong ones are taken.
 */
const restrictions = {
  freedomBorders: { min: 0, max: 20, maxYearPromoDays: 30 },
  vozoderedBorders: { min: 2, max: 90 },
  vavovaBorders: { min: 1, max: 14 },
};
const freedom = {
  typeOrder: 'freedom',
  priorityRentAvailable: false,
  priorityRentStartCalendarDate: null,
};
/**
 * The present rent sets 28 February as the earliest start, which matters once tomorrow is earlier
 * than that.
 */
const ownRent = {
  ...freedom,
  priorityRentAvailable: true,
  priorityRentStartCalendarDate: '2026-02-28',
};
const nobody = { isPriority: false, hasYearPromotion: false };

// Both days are plain dates, so the same expectations hold in whichever time zones are set up. In
// the Vozodered case 90 days would reach 31 March, but two months after 31 December run over to 3
// March, and nine more days give 12 March.
describeInTimeZones(() => {
  test.each([
    ['never today', '2026-02-10', freedom, nobody, '2026-02-11', '2026-03-02'],
    ['over 29 February', '2028-02-10', freedom, nobody, '2028-02-11', '2028-03-01'],
    [
      'not later for a promotion than the service takes it',
      '2026-02-10',
      freedom,
      { ...nobody, hasYearPromotion: true },
      '2026-02-11',
      '2026-03-02',
    ],
    ['Vavova', '2026-02-10', { ...freedom, typeOrder: 'freedom_vavova' }, nobody, '2026-02-11', '2026-02-24'],
    [
      'Vozodered as far as the calendar reaches',
      '2026-12-31',
      { ...freedom, typeOrder: 'vozodered' },
      nobody,
      '2027-01-02',
      '2027-03-12',
    ],
    ['after the present rent', '2026-02-26', ownRent, nobody, '2026-02-28', '2026-03-18'],
    [
      'the next car in the days after it',
      '2026-02-10',
      ownRent,
      { isPriority: true, hasYearPromotion: true },
      '2026-02-28',
      '2026-03-04',
    ],
  ])('a rent can start: %s', (_case, today, order, customer, first, last) => {
    expect(getStartDays(today, order, restrictions, customer)).toEqual({ first, last });
  });
});

// These cases stop at different points: no borders are found, the priority start is null, or the
// first day, 1 May, falls after the last one, 2 March.
test.each([
  ['a tariff without borders', { ...freedom, typeOrder: 'country' }, restrictions, nobody],
  ['borders that did not come', freedom, {}, nobody],
  ['an unknown end of the present rent', freedom, restrictions, { ...nobody, isPriority: true }],
  [
    'a present rent that ends too late',
    { ...ownRent, priorityRentStartCalendarDate: '2026-05-01' },
    restrictions,
    nobody,
  ],
])('no day is free with %s', (_case, order, given, customer) => {
  expect(getStartDays('2026-02-10', order, given, customer)).toBeUndefined();
});
