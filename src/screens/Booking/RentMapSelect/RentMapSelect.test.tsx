/*
 * Drives the dealership map screen through its rows, pins and button, and checks which route opens
 * and what the order in the store then holds. `open` renders the screen with a canned dealership
 * list and a start date, and each test adds its own actions, parameters or answers. Rows are
 * compared as plain text, made of rank, name and distance run together. The dealerships share one
 * latitude, so a distance follows from the longitude alone.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { NBSP } from '@/base/NBSP';
import { phoneClock } from '@/base/phoneTime';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import {
  setOrderPreorderInfoNotified,
  setOrderPriorityRent,
  setOrderPriorityRentStart,
  setOrderSelectedFrom,
  setOrderTypeOrder,
} from '@/store/order/orderSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';
import { browserPhone } from '@platform/browserPhone';

/**
 * The longitude that the others are offset from: 0.1 degrees further east is 6.3 km at this
 * latitude.
 */
const CENTRE = 37.6176;
/** Dealerships along one parallel, further and further east. */
const place = (last_id: number, code: string, longitude: number, free: number, toOrder = 0) => ({
  last_id,
  enum: code,
  rus_name: code,
  loc: { coordinates: [longitude, 55.7558] },
  details: { vehicles_count: free, vehicles_count_preorder: toOrder },
});
/**
 * Deliberately out of order, so that a sorted result can't come from the input. "Empty" has no
 * free car but four to order, which tells the two stock counts apart.
 */
const list = [
  place(3, 'Far', CENTRE + 0.2, 1),
  place(1, 'Near', CENTRE + 0.02, 2),
  place(2, 'Empty', CENTRE + 0.1, 0, 4),
];

beforeEach(() => hideScreens(['RentMapSelect']));

/**
 * Extra actions run after the default start date, so a test can overwrite it, even with null.
 * `more` is spread last, so its answers replace the default ones as a whole.
 */
const open = ({ actions = [], ...more }: Parameters<typeof renderScreen<'RentMapSelect'>>[1] = {}) =>
  renderScreen('RentMapSelect', {
    answers: { 'freedom/getDealership': list },
    actions: [setOrderSelectedFrom('2026-03-10'), ...actions],
    ...more,
  });
/** Beside the row, a dealership has a pin of the same name. */
const findRow = (name: string) => screen.findByRole('button', { name: new RegExp(`${name}.*km$`) });
/**
 * Pins drop out because their names don't end in "km". The no-break space before the unit becomes
 * a plain one, so that the expected texts can be typed normally.
 */
const getRows = () =>
  screen.getAllByRole('button', { name: /km$/ }).map((row) => row.textContent.replace(NBSP, ' '));
const getRoute = () => _navigator.getCurrentRoute()?.name;

// "Empty" lies between the other two at 6.3 km, yet takes no rank: "Far" moves up to 2.
test('who has no car is left out, and nobody wonders about a missing number', async () => {
  await open();
  await findRow('Near');
  expect(getRows()).toEqual(['1Near1.3 km', '2Far12.5 km']);
});

// The flag switches the hook to `vehicles_count_preorder`. "Near" and "Far" have 0 there, so
// "Empty" with its 4 is the one left.
test('after the notice about pre-orders only these cars count', async () => {
  await open({ actions: [setOrderPreorderInfoNotified(true)] });
  await findRow('Empty');
  expect(getRows()).toEqual(['1Empty6.3 km']);
});

// Pin and row share one choice: the pin sets it, the row of the same dealership clears it, and the
// row sets it again. The stored distance is the rounded one: 0.2 degrees × 62.576 is 12.515, kept
// as 12.5.
test('a pin chooses, and a second press takes the choice back', async () => {
  await open();
  fireEvent.click(await screen.findByTestId('pin-Far1'));
  await screen.findByRole('button', { name: 'Pick up here' });
  fireEvent.click(await findRow('Far'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Pick up here' })).toBeNull());

  fireEvent.click(await findRow('Far'));
  fireEvent.click(await screen.findByRole('button', { name: 'Pick up here' }));
  await waitFor(() => expect(getRoute()).toBe('RentFreedomOptions'));
  expect(store.getState().order.dealership).toMatchObject({ enum: 'Far', distance: 12.5 });
});

// With no position the same dealership is 1.2 km away instead of 1.3, because the starting point
// is another one.
test('a refused position is explained, and distances count from the centre', async () => {
  jest.replaceProperty(browserPhone.traits, 'position', null);
  await open();
  await screen.findByText(/We can’t tell where you are/);
  expect(getRows()[0]).toBe('1Near1.2 km');
});

/**
 * The extra minute keeps "4 days" from shrinking to just under 4 while the screen renders and the
 * test clicks.
 */
const inDays = (days: number) => phoneClock(Date.now() + days * 86_400_000 + 60_000).toISOString();

// Both rows have a start date in the order, so the priority rent alone decides the route. The
// limit is inclusive: exactly 4 days still leads to the calendar, 3.9 no longer does.
test.each([
  [4, 'RentCalendarFreedom'],
  [3.9, 'RentFreedomOptions'],
])('a next rent that starts in %s days goes on with "%s"', async (days, route) => {
  await open({
    actions: [
      setOrderPriorityRent(true),
      setOrderTypeOrder('freedom'),
      setOrderPriorityRentStart(inDays(days)),
      setFreedomYearPromotion({ type: 'FirstYearTogetherPromo', benefits: [] }),
    ],
  });
  fireEvent.click(await findRow('Near'));
  fireEvent.click(await screen.findByRole('button', { name: 'Pick up here' }));
  await waitFor(() => expect(getRoute()).toBe(route));
});

// The null is dispatched after the default date of `open`, so the hook finds no `selectedFrom` and
// goes to the calendar. `hasDealership` tells that screen that the place is already chosen.
test('a rent without a start gets one before its options', async () => {
  await open({ actions: [setOrderSelectedFrom(null)] });
  fireEvent.click(await findRow('Near'));
  fireEvent.click(await screen.findByRole('button', { name: 'Pick up here' }));
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'RentCalendarFreedom',
      params: { hasDealership: true },
    }),
  );
});

describe('a delivery', () => {
  const params = { delivery: true, latitude: 55.7558, longitude: CENTRE, address: 'Lesnaya, 20' };
  // One degree is 62.6 km here.
  const partners = (longitude: number) => ({
    'freedom/getDealership': [place(1, 'DELIVERY_1', CENTRE + longitude, 1), ...list],
  });

  // 19.94 km is rounded to 19.9 and so stays below the limit of 20. "Near" is much closer, but its
  // code isn't among the delivery dealers, so it is missing from the rows.
  test('comes from a partner within 20 km, roundly', async () => {
    await open({ params, answers: partners(19.94 / 62.576) });
    await findRow('DELIVERY_1');
    expect(getRows()).toEqual(['1DELIVERY_119.9 km']);

    fireEvent.click(await findRow('DELIVERY_1'));
    fireEvent.click(await screen.findByRole('button', { name: 'Deliver from here' }));
    await waitFor(() => expect(getRoute()).toBe('RentFreedomOptions'));
    expect(store.getState().order.delivery).toMatchObject({ address: 'Lesnaya, 20', latitude: 55.7558 });
  });

  // 19.96 km is under 20 as it stands, but rounds to 20.0 before the comparison, which is strict.
  // The partner is dropped and the list ends up empty.
  test('is refused when there is none', async () => {
    await open({ params, answers: partners(19.96 / 62.576) });
    await screen.findByText('Delivery is not available');
    expect(screen.queryByRole('button', { name: /km$/ })).toBeNull();
  });
});
