/*
 * Opens the calendar with an order prepared in the store and checks two ways out of it. An
 * ordinary order takes the chosen day and goes on to RentMapSelect, while a priority rent is
 * booked straight from here. The days are counted from today, so the cases hold on whatever date
 * they run.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refusal } from '@/api/testing/refusal';
import { addDays, cityToday, formatDateWithMonthNames, toUnixSeconds } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import {
  setOrderColor,
  setOrderDealership,
  setOrderEngine,
  setOrderModel,
  setOrderPeriod,
  setOrderPlan,
  setOrderPriorityRent,
  setOrderPriorityRentStart,
  setOrderPriorityRentStartCalendarDate,
  setOrderTypeOrder,
} from '@/store/order/orderSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

/**
 * Uses timezone 3, the same as the expected `date_start` in the last test.
 */
const inDays = (count: number) => addDays(cityToday(3), count);
/**
 * The last route is the one on top of the stack.
 */
const getRoute = () => NavigationService.getState()?.routes.at(-1)?.name;
/**
 * `sent` holds the other requests too, such as the one for the restrictions, so bookings are
 * picked out before they are counted.
 */
const getCalls = (sent: { method: string }[]) =>
  sent.filter(({ method }) => method === 'vehicle/setPrebooked');

const order = [
  login({ accessToken: 'token' }),
  setOrderTypeOrder('freedom'),
  setOrderModel({ model_id: 'dorna' }),
  setOrderEngine({ engine_id: 'comfort' }),
  setOrderColor({ color: 'WHITE' }),
  setOrderPlan({ priceType: 'FULL' }),
  setOrderDealership({ enum: 'center' }),
  setOrderPeriod(1),
];
/**
 * Both days are closed, but only the first lies within the border of 30 days. That lets the first
 * test tell a closed day that can be pressed from one out of reach.
 */
const restrictions = {
  restrictedFreedomDates: [inDays(3), inDays(35)],
  freedomBorders: { min: 1, max: 30, maxYearPromoDays: 30 },
};

/** A closed day has "unavailable" behind its name. */
const findDay = (day: string) =>
  screen.findByRole('button', { name: new RegExp(`^${formatDateWithMonthNames(day, 'en')}`) });

/**
 * Serves closed days as well: one within the borders stays enabled, so that pressing it can
 * explain why it is closed.
 */
async function choose(day: string) {
  const button = await findDay(day);
  // Days are free once the service has said so.
  await waitFor(() => expect(button).toHaveProperty('disabled', false));
  await userEvent.click(button);
}

test('a closed day says why, an open one goes into the order', async () => {
  await renderScreen('RentCalendarFreedom', {
    answers: { 'driving/getRestrictions': restrictions },
    actions: order,
  });
  await choose(inDays(3));
  // Dismisses the explanation. The closed day has not been chosen, so there must be no Select
  // button afterwards.
  await userEvent.click(await screen.findByRole('button', { name: 'OK' }));
  expect(screen.queryByRole('button', { name: 'Select' })).toBeNull();
  expect(await findDay(inDays(35))).toHaveProperty('disabled', true); // no rent could start so late anyway

  // An open day after the closed one shows that the refusal has not blocked the calendar.
  await choose(inDays(5));
  await userEvent.click(await screen.findByRole('button', { name: 'Select' }));
  expect(getRoute()).toBe('RentMapSelect');
  expect(store.getState().order.selectedFrom).toBe(inDays(5));
});

test('the next car is booked once, and a refusal leaves the customer where they are', async () => {
  // Read anew at each request through the function below, so assigning another value changes the
  // service's reply without rendering the screen again.
  let answer: unknown = refusal(409, 'The car is taken');
  const { sent } = await renderScreen('RentCalendarFreedom', {
    answers: { 'driving/getRestrictions': restrictions, 'vehicle/setPrebooked': () => answer },
    actions: [
      ...order,
      setOrderPriorityRent(true),
      setOrderPriorityRentStart(inDays(8)),
      setOrderPriorityRentStartCalendarDate(inDays(8)),
      setFreedomYearPromotion({ type: 'FirstYearTogetherPromo', benefits: [] }),
    ],
  });
  // Differs from day 8, with which the order begins, so the request shows whether the newly chosen
  // day is used.
  await choose(inDays(9));
  await userEvent.click(await screen.findByRole('button', { name: 'Select' }));
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  expect(getRoute()).toBe('RentCalendarFreedom');

  answer = { status: 'ok' };
  // Both clicks fall on the same button, and only one of them may book.
  await userEvent.dblClick(screen.getByRole('button', { name: 'Select' }));
  await waitFor(() => expect(getRoute()).toBe('RentGoing'));
  // The refused booking and the accepted one. A second request from the double click would make
  // three.
  expect(getCalls(sent)).toHaveLength(2);
  // The accepted booking carries day 9 as Unix seconds, written as a string.
  expect(getCalls(sent)[1]).toMatchObject({ params: { date_start: String(toUnixSeconds(inDays(9), 3)) } });
});
