/*
 * Walks through the booking from the options to the contract and the payment, with the real store
 * and navigation and with canned answers from the service. openOptions prepares an order and
 * returns a reader for the requests that were sent, agree takes the customer through the contract,
 * and the tests compare the requests and the route reached. The clock stands at 9:00 UTC on the
 * day the rent starts, so the start has not passed unless a test moves the clock.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import type { RouteParams } from '@/base/ScreenProps';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { setClock } from '@/base/testing/setClock';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { contractAddress, showContract } from '@/shared/pages/testing/contractPage';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import {
  setOrderColor,
  setOrderDealership,
  setOrderEngine,
  setOrderModel,
  setOrderPlan,
  setOrderPreorderInfoNotified,
  setOrderSelectedFrom,
  setOrderTypeOrder,
  setPriorityRentVehicleId,
  setSelectedBenefit,
} from '@/store/order/orderSlice';
import { setUserProfileOrigin, setUserTimezone, setVehicleID } from '@/store/profile/profileSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

const tinting = { _id: 'a', name: 'CAR_TINTED', cost: 4500 };
/**
 * Up to three pieces can be taken, which the test of added and removed extras relies on.
 */
const brush = { _id: 'b', name: 'CLEANING_BRUSH', cost: 100, max_count: 3 };
const chargers = { _id: 'c', name: 'USB_CHARGERS', cost: 0, includedAtTheRate: true };
const seat = { _id: 'd', name: 'BABY_SEAT', cost: 900, max_count: 3 };
/**
 * The car's id differs from the 7 that openOptions stores, which shows whether the contract names
 * the offered car or the present one. The first option is included in the rate and must not turn
 * up among the ordered ones.
 */
const offer = {
  vehicle: { last_id: 20_001 },
  duration: 6,
  options: [chargers, seat, tinting, brush],
  month_price: 46_600,
  available_mileage: 2500,
  dealership: { enum: 'center', address: 'Lenina 1' },
};
const order = 'order/create';
/**
 * The happy path. A test replaces single answers through the first argument of openOptions.
 */
const answers = {
  'freedom/getOptionScreen': offer,
  document: contractAddress,
  [order]: { success: true, order_id: 'first' },
  'order/createVozodered': { success: true, order_id: 'first' },
  'client/acceptLeaseContract': { status: 'ok' },
};

/**
 * The button may appear before it can be used, so a click has to wait until it is enabled.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toHaveProperty('disabled', false));
  await userEvent.click(button);
}
/**
 * Navigation happens after the answers, hence the wait. The match is partial: parameters that a
 * test does not name are ignored.
 */
const expectRoute = (name: string, params?: object) =>
  waitFor(() => expect(_navigator.getCurrentRoute()).toMatchObject(params ? { name, params } : { name }));

type Actions = NonNullable<Parameters<typeof renderScreen>[1]>['actions'];

/**
 * The given actions run after the default ones, so a case can override any part of the order, for
 * example set the plan to null.
 */
async function openOptions(given: Record<string, unknown> = {}, actions: Actions = []) {
  const { sent } = await renderScreen('RentFreedomOptions', {
    answers: { ...answers, ...given },
    actions: [
      login({ accessToken: 'token' }),
      setVehicleID(7),
      setOrderTypeOrder('freedom'),
      setOrderModel({ model_id: 'dorna', model: 'Dorna' }),
      setOrderEngine({ engine_id: 'comfort' }),
      setOrderColor({ color: 'Fiery Red' }),
      setOrderPlan({ priceType: 'MIDDLE' }),
      setOrderDealership({ enum: 'center' }),
      setOrderSelectedFrom('2026-03-10'),
      ...actions!,
    ],
  });
  // Reads the list at the moment of the call, so the same function can be used again after further
  // steps. The parameters come in the order in which they were sent.
  return (...names: string[]) =>
    sent.filter(({ method }) => names.includes(method)).map(({ params }) => params);
}

/**
 * The contract has to be shown before its button is pressed, so the three steps cannot be swapped.
 */
async function agree() {
  await press('Continue');
  await showContract();
  await press('AGREE');
}

// Fixes today as the first day of the rent, 10 March, before each test.
beforeEach(() => {
  setClock('2026-03-10T09:00Z');
  hideScreens(['RentFreedomOptions', 'RentContract']);
});

const days = { name: 'DAYS', count: 30 } as const;
const promotion = { type: 'YearTogetherPromo', benefits: [days] } as const;
/**
 * Months count from 0 in Date.UTC, so 2 is March. This is midnight in UTC; a city three hours
 * ahead has its midnight 3 * 3600 seconds earlier.
 */
const midnight = Date.UTC(2026, 2, 10) / 1000;

describeInTimeZones(() => {
  // Each case gives the changes to the order, then the fields expected in the order request, then
  // those in the contract. The start is the city's midnight, whatever the time zone of the device:
  // 10 hours earlier than UTC in Vladivostok, and 2 in Kaliningrad, where the pre-booked car
  // waits. With a year promotion it is sent as text.
  test.each<[string, Actions, object, object]>([
    [
      'Vizezad',
      [],
      { start_data: midnight - 3 * 3600, type: 'MIDDLE' },
      { type: 'MIDDLE', type_order: 'freedom', yearGift: 'false', vehicle_id: '20001' },
    ],
    [
      'Vizezad without a plan, in Vladivostok',
      [setOrderPlan(null), setUserTimezone(10)],
      { start_data: midnight - 10 * 3600, type: 'LIGHT' },
      {},
    ],
    [
      'Vizezad with a year promotion',
      [setFreedomYearPromotion({ ...promotion, benefits: [days] }), setSelectedBenefit(days)],
      { start_data: String(midnight - 3 * 3600), yearBenefit: 'DAYS' },
      { yearGift: 'true', yearBenefit: 'DAYS' },
    ],
    [
      'Vavova',
      [setOrderTypeOrder('freedom_vavova')],
      { type: '1_3_MONTH_VAVOVA' },
      { type: '1_3_MONTH_VAVOVA', addSummer: 'TRUE' },
    ],
    [
      'Vozodered',
      [setOrderTypeOrder('vozodered')],
      { type: 'HALF_YEAR', method: 'order/createVozodered' },
      { type: 'MIDDLE', type_order: 'vozodered' },
    ],
    ['a pre-booked car', [setPriorityRentVehicleId(30_001)], {}, { vehicle_id: '30001' }],
    [
      'a pre-booked car in Kaliningrad, for who drives in Moscow',
      [
        setPriorityRentVehicleId(30_001),
        setUserProfileOrigin({ preBookedVehicle: { preBooked: { dealerTimezone: 2 } } }),
      ],
      { start_data: midnight - 2 * 3600 },
      { vehicle_id: '30001' },
    ],
  ])('contract and order name what was chosen: %s', async (_case, actions, wanted, contract) => {
    const getSent = await openOptions({}, actions);
    await agree();
    await expectRoute('Payment', { orderId: 'first', model: 'Dorna' });

    // One request also shows that the contract was not loaded twice.
    expect(getSent('document')).toEqual([
      expect.objectContaining({ start_date: '2026-03-10', language: 'ru', ...contract }),
    ]);
    // The whole request is compared, so an unexpected field fails the test. What a case wants
    // replaces the defaults, including the method for Vozodered.
    expect(getSent(order, 'order/createVozodered')).toEqual([
      {
        method: order,
        start_data: midnight - 3 * 3600,
        type: 'MIDDLE',
        model: 'dorna',
        engine: 'comfort',
        color: 'Fiery Red',
        transport_park: 'center',
        options: [],
        lat: null,
        lon: null,
        address: null,
        ...wanted,
      },
    ]);
  });
});

test('the extras on the screen are ordered, whatever was chosen and taken back before', async () => {
  const getSent = await openOptions();
  await press('Add: Cleaning brush');
  await press('Add: Tinted windows');
  await press('Add: Cleaning brush');
  await press('Continue');
  await showContract();

  // Going back keeps the two brushes and the tinting. Removing the tinting and adding a third
  // brush reaches the limit, so the button is disabled.
  NavigationService.goBack();
  await press('Remove: Tinted windows');
  await press('Add: Cleaning brush');
  expect(screen.getByRole('button', { name: 'Add: Cleaning brush' })).toHaveProperty('disabled', true);
  // Three brushes at 100 make 300, and with the 46 600 of the month the first payment is 46 900.
  expect(screen.getByText('300 ₽')).toBeTruthy();
  expect(screen.getByText('46 900 ₽')).toBeTruthy(); // the first payment holds them, a month does not
  expect(screen.queryByText('Child seat')).toBeNull();
  await agree();
  await expectRoute('Payment', { price: 46_900 });
  // An extra is named once for each piece, and the removed tinting is gone.
  expect(getSent(order)).toEqual([
    expect.objectContaining({ options: ['CLEANING_BRUSH', 'CLEANING_BRUSH', 'CLEANING_BRUSH'] }),
  ]);
});

// The calendar depends on whether the order is a pre-order. Both are told that the dealership is
// already known.
test.each([
  ['a car in stock', [], 'RentCalendarFreedom'],
  ['a pre-order', [setOrderPreorderInfoNotified(true)], 'CalendarPreOrder'],
])(
  'after its first day nobody orders %s: another day is chosen, and nothing else',
  async (...[, actions, calendar]) => {
    const getSent = await openOptions({}, actions);
    await press('Add: Tinted windows');
    await press('Continue');
    await showContract();
    // Midnight of 11 March in a city three hours ahead of UTC: the chosen 10 March has just ended
    // there.
    setClock('2026-03-10T21:00Z');
    await press('AGREE');
    await expectRoute(calendar, { hasDealership: true });
    expect(getSent(order)).toEqual([]);

    // Stands in for a choice in the calendar, then returns to the options that are still open.
    store.dispatch(setOrderSelectedFrom('2026-03-12'));
    NavigationService.navigate('RentFreedomOptions');
    await agree();
    await expectRoute('Payment');
    // Two days later is 48 hours, less the three of the time zone, which makes 45. The tinting
    // chosen earlier is still there.
    expect(getSent(order)).toMatchObject([{ start_data: midnight + 45 * 3600, options: ['CAR_TINTED'] }]);
  },
);

test('an extra that is brought to a place goes with its address and its point', async () => {
  const getSent = await openOptions({ 'freedom/getOptionScreen': { ...offer, options: [tinting] } });
  await press('Add: Tinted windows');
  await expectRoute('Delivery');
  // The Delivery screen hands its place back through a callback in the route's parameters. The
  // test calls it directly, inside act because it changes state outside a user event.
  const { onLocation } = _navigator.getCurrentRoute()!.params as RouteParams['Delivery'];
  const place = { address: 'Lenina 1', latitude: 55.7, longitude: 37.6 };
  act(() => onLocation(place));
  NavigationService.goBack();
  await agree();
  await expectRoute('Payment');
  expect(getSent(order)).toMatchObject([{ address: 'Lenina 1', lat: 55.7, lon: 37.6 }]);
});

test('who comes back from the payment gets a new order only for another choice', async () => {
  const ids = ['first', 'second'];
  // Each request takes the next id, so an unchanged choice that was ordered twice would show the
  // second one.
  const getSent = await openOptions({ [order]: () => ({ success: true, order_id: ids.shift() }) });
  await agree();
  await expectRoute('Payment', { orderId: 'first' });

  // Drops the payment and the contract, which leaves the options on top.
  _navigator.dispatch({ type: 'POP', payload: { count: 2 } });
  await agree();
  await expectRoute('Payment', { orderId: 'first' });

  _navigator.dispatch({ type: 'POP', payload: { count: 2 } });
  await press('Add: Tinted windows');
  await agree();
  await expectRoute('Payment', { orderId: 'second' });
  // Three agreements but two requests: the middle one went on with the first order.
  expect(getSent(order)).toHaveLength(2);
});

// A good answer without success and a final refusal must lead to the same choice between retrying
// and another car.
test.each([
  ['the order says so', { success: false }],
  ['the service refuses', refusal(409, 'The car has been taken')],
])('a car that somebody else has taken can be asked for again, or another one: %s', async (_case, answer) => {
  const getSent = await openOptions({ [order]: answer });
  await agree();
  // This is the retry button. It sends a second request, and the same answer brings the choice
  // back in place of the agreement.
  await press('The car is not available');
  await waitFor(() => expect(getSent(order)).toHaveLength(2));
  expect(await screen.findByText('The car is not available')).toBeTruthy();
  expect(screen.queryByText('AGREE')).toBeNull();
  await press('Choose another car');
  await expectRoute('RentModelList');
  // The contract has left the stack, so going back from the models leads to the options.
  expect(getOpenRoutes()).toEqual(['RentFreedomOptions', 'RentModelList']);
});

test('a lost order is no taken car and can be repeated', async () => {
  // The list holds functions, so the connection is lost when the first request is made and not
  // while the test is set up.
  const results = [loseConnection, () => ({ success: true, order_id: 'second' })];
  await openOptions({ [order]: () => results.shift()!() });
  await agree();
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  await press('AGREE');
  await expectRoute('Payment', { orderId: 'second' });
});

// A 409 and an offer without a car read as reserved, while a 500 offers another try. In none of
// them can the customer continue.
test.each([
  ['was taken', refusal(409, 'The car has been taken'), 'Already reserved'],
  ['has no name', { options: [] }, 'Already reserved'],
  ['never came', refusal(500, 'Broken'), 'Try again'],
])('without an offer there is no contract: the car %s', async (_case, answer, word) => {
  await openOptions({ 'freedom/getOptionScreen': answer });
  expect(await screen.findByText(word)).toBeTruthy();
  expect(screen.queryByText('Continue')).toBeNull();
});

// When the address of the contract cannot be loaded, the error appears and the agreement button
// does not.
test('nobody agrees to a contract that has not been shown', async () => {
  await openOptions({ document: loseConnection });
  await press('Continue');
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  expect(screen.queryByText('AGREE')).toBeNull();
});

// Status 8 leads to the waiting page without an order. Status 9, or a company whose status is
// unknown, orders and pays like anybody else.
test.each([
  ['whose contract is awaited', { type: 'org', org: { status: 8 } }, 'LegalEntityPaymentWait', 0],
  ['that is accepted', { type: 'org', org: { status: 9 } }, 'Payment', 1],
  ['that was only looked up', { type: 'org' }, 'Payment', 1],
] as const)('a company %s goes on', async (_case, profile, route, orders) => {
  const getSent = await openOptions({}, [setUserProfileOrigin(profile)]);
  await agree();
  await expectRoute(route);
  expect(getSent(order)).toHaveLength(orders);
});

test('the car of the present rent is in hand again once the booking is left', async () => {
  await openOptions();
  await press('Continue');
  await showContract();
  // The offered car has replaced the present one, 7, in the profile while the booking goes on.
  // Refusing must put 7 back.
  expect(store.getState().profile.vehicleID).toBe(20_001);
  await press('Decline');
  await press('Refuse');
  await waitFor(() => expect(store.getState().profile.vehicleID).toBe(7));
});
