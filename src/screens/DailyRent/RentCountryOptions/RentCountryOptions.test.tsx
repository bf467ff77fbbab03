/*
 * Runs the options screen against prepared answers, from the choice of extras to the contract and
 * the payment. `open` renders it with a fixed rent of four days and returns a way to look up what
 * was sent, so the tests compare both the visible price and the requests. The clock starts a
 * minute before the rent, which lets a test pass the start by moving it one minute.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { CountryDealership, CountryModel } from '@/api/dealerships';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { setClock } from '@/base/testing/setClock';
import { _navigator } from '@/navigation/NavigationService';
import { contractAddress, showContract } from '@/shared/pages/testing/contractPage';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

const seat = { _id: 'a', last_id: 1, name: 'BABY_SEAT', cost: 250, max_count: 2, enable: true };
/**
 * Allows more pieces than the seat, yet must not get a button to add it: the page lets nothing but
 * `last_id` 1 be chosen.
 */
const tinting = { _id: 'b', last_id: 3, name: 'CAR_TINTED', cost: 4500, max_count: 3 };
const order = 'order/createCountry';
const answers = {
  'country/getOptionScreen': { vehicle: { last_id: 9 }, options: [tinting, seat], limit_mileage: 250 },
  document: contractAddress,
  [order]: { success: true, order_id: 'first' },
  'client/acceptLeaseContract': { status: 'ok' },
};
/** 10:00 in Moscow. */
const selectedFrom = Date.UTC(2026, 2, 5, 7) / 1000;
/**
 * Four days in seconds, in step with the `duration` of 4 that `open` passes.
 */
const selectedTill = selectedFrom + 4 * 86_400;

/**
 * Waits until the button is enabled, since a click on a disabled one would do nothing and the test
 * would fail later, at a less telling place.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toHaveProperty('disabled', false));
  await userEvent.click(button);
}
/**
 * Parameters are compared in part, and not at all when none are given.
 */
const expectRoute = (name: string, params?: object) =>
  waitFor(() => expect(_navigator.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) }));

/**
 * `given` replaces single answers by their method. The function returned filters at the time of
 * its call, so it also sees requests sent after the rendering.
 */
async function open(given: Record<string, unknown> = {}) {
  const { sent } = await renderScreen('RentCountryOptions', {
    params: {
      model: { enum: 'Dorna' } as CountryModel,
      park: { enum: 'center', address: 'Lenina 1' } as CountryDealership,
      selectedFrom,
      selectedTill,
      price: 10_000,
      duration: 4,
    },
    answers: { ...answers, ...given },
    actions: [login({ accessToken: 'token' })],
  });
  return (name: string) => sent.filter(({ method }) => method === name).map(({ params }) => params);
}

beforeEach(() => {
  setClock('2026-03-05T06:59Z'); // a minute before the start
  hideScreens(['RentCountryOptions', 'RentContractCountry']);
});

describeInTimeZones(() => {
  test('what is on the screen is ordered, contracted and paid', async () => {
    const getSent = await open();
    expect(await screen.findByText('05.03.2026 10:00')).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Add: Tinted windows' })).toBeNull();
    await press('Add: Child seat');
    await press('Add: Child seat');
    await press('Remove: Child seat');
    // Two added and one removed leave one seat: 10,000 + 250.
    expect(screen.getByText('10 250 ₽')).toBeTruthy();

    await press('Continue');
    await showContract();
    expect(getSent(order)).toEqual([
      {
        method: order,
        vehicle_id: 9,
        start_date: selectedFrom,
        end_date: selectedTill,
        options: ['BABY_SEAT'],
        lat: null,
        lon: null,
        address: null,
      },
    ]);
    // The start goes out in UTC, so 10:00 in Moscow becomes 07:00, and the numbers have turned
    // into text.
    expect(getSent('document')).toEqual([
      expect.objectContaining({ vehicle_id: '9', start_date: '2026-03-05T07:00', period: '4' }),
    ]);
    await press('AGREE');
    await expectRoute('Payment', { typeOrder: 'country', orderId: 'first', vehicleID: 9, price: 10_250 });
  });
});

test.each(['Continue', 'AGREE'])(
  'once the rent should have begun, "%s" leads to other days',
  async (button) => {
    const getSent = await open();
    if (button === 'AGREE') {
      await press('Continue');
      await showContract();
    }
    // Exactly the start, not a minute after it: that moment already counts as passed.
    setClock('2026-03-05T07:00Z');
    await press(button);
    await expectRoute('RentCalendarCountry');
    expect(getSent('client/acceptLeaseContract')).toEqual([]);
  },
);

test('who comes back gets a new order only for another choice', async () => {
  // A third request would get no `order_id`, which the hook treats as a refusal, so a needless
  // order could not go unnoticed.
  const ids = ['first', 'second'];
  const getSent = await open({ [order]: () => ({ success: true, order_id: ids.shift() }) });
  await press('Continue');
  await expectRoute('RentContractCountry', { orderId: 'first', price: 10_000 });
  _navigator.goBack();
  await press('Continue');
  await expectRoute('RentContractCountry', { orderId: 'first', price: 10_000 });
  _navigator.goBack();
  await press('Add: Child seat');
  await press('Continue');
  await expectRoute('RentContractCountry', { orderId: 'second', price: 10_250 });
  // Three presses of "Continue", but two orders: the unchanged choice came back with "first".
  expect(getSent(order)).toHaveLength(2);
});

// The first two end in the same words although one is a successful answer with `success: false`
// and the other an error. A lost connection says nothing about the car, so it gets a general
// message.
test.each([
  ['a car that somebody else has taken', { success: false }, 'Already reserved'],
  ['a refused car', refusal(409, 'The car has been taken'), 'Already reserved'],
  ['a lost order', loseConnection, 'Something went wrong.'],
])('%s leads to no contract', async (_case, answer, word) => {
  await open({ [order]: answer });
  await press('Continue');
  expect(await screen.findByText(word)).toBeTruthy();
  expect(_navigator.getCurrentRoute()?.name).toBe('RentCountryOptions');
});
