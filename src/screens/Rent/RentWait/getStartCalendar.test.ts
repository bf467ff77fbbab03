import { getStartCalendar } from './getStartCalendar';

const dates = { date_start: '2026-03-10T10:00:00.000Z', date_end: '2026-06-10T10:00:00.000Z' };
const { date_start: dateStart, date_end: dateEnd } = dates;
const terms = { price: 45_900, period: 3 };

test.each([
  ['freedom', false, ['RentDateChangeFreedom', { ...terms, dateStart, dateEnd, typeOrder: 'freedom' }]],
  ['freedom', true, ['CalendarPreOrder', { ...terms, preorder: true, single: true }]],
  [
    'freedom_vavova',
    false,
    ['RentDateChangeFreedom', { ...terms, dateStart, dateEnd, typeOrder: 'freedom_vavova' }],
  ],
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
  getStartCalendar(session, { navigate })?.();
  expect(navigate.mock.calls[0]).toEqual(call);
});
