/*
 * Checks, by tariff and pre-order, which calendar getStartCalendar opens and with what parameters,
 * through a mocked navigate.
 */
import { getStartCalendar } from './getStartCalendar';

// Three months from a day that February lacks, and a promotion's fifteen days.
const dates = { date_start: '2026-11-30T10:00:00.000Z', date_end: '2027-03-15T10:00:00.000Z' };
const { date_start: dateStart, date_end: dateEnd } = dates;
/**
 * Three months after 30 November is held to 28 February, and 15 March is 15 days later. Spilling
 * over to 2 March would give 13.
 */
const terms = { price: 45_900, period: 3, bonusDays: 15 };

test.each([
  ['freedom', false, ['RentDateChangeFreedom', { ...terms, dateStart, typeOrder: 'freedom' }]],
  ['freedom', true, ['CalendarPreOrder', { ...terms, preorder: true, single: true }]],
  ['freedom_vavova', false, ['RentDateChangeFreedom', { ...terms, dateStart, typeOrder: 'freedom_vavova' }]],
  ['country', false, ['RentDateChangeCountry', { dateStart, dateEnd }]],
  ['vozodered', false, undefined],
])('the start of %s, pre-ordered: %s', (type_order, preorder, call) => {
  const navigate = jest.fn();
  const session = {
    ...dates,
    type_order,
    preorder,
    status_session: 'CREATED',
    price: 45_900,
    duration: 3,
  } as const;
  // Without a calendar nothing is called and calls[0] is undefined, just what the last row
  // expects.
  getStartCalendar(session, { navigate })?.();
  expect(navigate.mock.calls[0]).toEqual(call);
});
