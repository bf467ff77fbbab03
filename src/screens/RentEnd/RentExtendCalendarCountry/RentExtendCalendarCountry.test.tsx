/*
 * Plays through the extension of a rent by the day against prepared answers of the service. The
 * rent began four days ago, and as a rule its last paid day is tomorrow. The tests check which
 * days can be chosen, what they cost, and what remains when the offer or the paid period changes.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refusal } from '@/api/testing/refusal';
import { addDays, cityToday, formatDateWithMonthNames } from '@/base/days';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setVehicleID } from '@/store/profile/profileSlice';
import { browserPhone } from '@platform/browserPhone';

/**
 * Days are counted from today, so the tests hold on whatever date they run.
 */
const inDays = (count: number) => addDays(cityToday(3), count);

const getPeriod = (lastDay: number) => ({
  date_start: `${inDays(-4)}T10:00:00.000Z`,
  date_end: `${inDays(lastDay)}T10:00:00.000Z`,
});

/**
 * The route says that the rent ends tomorrow, while paidUntil sets the end that the service
 * reports. A difference between them stands for a payment made meanwhile.
 */
async function open(answer: unknown, paidUntil = 1) {
  hideScreens(['RentExtendCalendarCountry']);
  await renderScreen('RentExtendCalendarCountry', {
    params: getPeriod(1),
    answers: {
      'prolongation/prolongateInfo': answer,
      'driving/getDriving': { payed_dates: getPeriod(paidUntil) },
    },
    actions: [login({ accessToken: 'token' }), setVehicleID(7)],
  });
}

test('only offered days can be chosen, and their terms come next', async () => {
  await open({
    countryItems: [2, 3].map((count) => ({ dts: inDays(count), status: 'POSSIBLE' })),
    countryPrices: [{ type: '3_6_DAY', period: [3, 13], price: '2600' }],
  });
  // Waits for the button, because the choices appear only after both answers have arrived.
  const press = async (name: RegExp) => userEvent.click(await screen.findByRole('button', { name }));
  // Seven days after the paid end is day 8, and only days 2 and 3 are offered.
  expect(await screen.findByRole('button', { name: /^7\s+days$/ })).toHaveProperty('disabled', true);
  // Day 3 is two days after the paid end and seven after the start, so the band from 3 to 13
  // applies: 2 * 2600 = 5200.
  await press(/^2\s+days$/);
  expect(screen.getByText('5 200 ₽')).toBeTruthy();
  await press(/^Extend$/);
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'ExtendSubscribeWebview',
      params: { tariff: 'country', dateEnd: inDays(3), price: 5200 },
    }),
  );
});

test('a day that is no longer offered is no longer chosen', async () => {
  // The answer is a function that reads this variable at each request, so a later change shows up
  // in the next load.
  let offered = [2, 3];
  await open(() => ({
    countryItems: offered.map((count) => ({ dts: inDays(count), status: 'POSSIBLE' })),
    countryPrices: [{ type: '3_6_DAY', period: [3, 13], price: '2600' }],
  }));
  const getDay = () =>
    screen.findByRole('button', { name: new RegExp(`^${formatDateWithMonthNames(inDays(3), 'en')}`) });
  await userEvent.click(await getDay());
  expect((await getDay()).ariaSelected).toBe('true');

  offered = [2];
  // Going to the background and back makes the screen load its offer again.
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  // The press itself is still remembered; the mark goes because the day is no longer among the
  // extensions.
  await waitFor(async () => expect((await getDay()).ariaSelected).not.toBe('true'));
});

test('days that have been paid for meanwhile are no longer offered', async () => {
  await open(
    {
      countryItems: [2, 3].map((count) => ({ dts: inDays(count), status: 'POSSIBLE' })),
      countryPrices: [{ type: '3_6_DAY', period: [3, 13], price: '2600' }],
    },
    2,
  );
  expect(await screen.findByText(/^Subscription extended until/)).toBeTruthy();
  // The service now reports day 2 as paid, so one further day is day 3 and costs a single 2600.
  await userEvent.click(screen.getByRole('button', { name: /^1\s+day$/ }));
  expect(screen.getByText('2 600 ₽')).toBeTruthy();
});

test.each([
  ['debts', { code: 400, message: 'Debts' }, /debt/],
  ['no free day', { countryItems: [], countryPrices: [] }, /./],
  ['a failure', refusal(500, 'Broken'), /Something went wrong/],
])('%s leave nothing to extend', async (_case, answer, word) => {
  await open(answer);
  // Waiting for a text first matters: while the screen still loads there are no day buttons
  // either, and the check below would prove nothing.
  await waitFor(() => expect(screen.getAllByText(word)).not.toEqual([]));
  expect(screen.queryByRole('button', { name: /days?$/ })).toBeNull();
});
