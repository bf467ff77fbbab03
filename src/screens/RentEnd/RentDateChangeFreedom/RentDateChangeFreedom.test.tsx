/*
 * Runs the page that moves the start of a monthly rent against scripted answers. Most tests choose
 * a day, press Select and then look at the requests sent or at the route reached. They cover a
 * double press, a refusal, a lost answer, closed days, bonus days, a clock that moves on in the
 * background and a customer who leaves the page meanwhile.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import {
  addDays,
  addMonthsWithin,
  cityToday,
  formatDateWithMonthNames,
  formatDateWithoutTime,
} from '@/base/days';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setVehicleID } from '@/store/profile/profileSlice';
import { browserPhone } from '@platform/browserPhone';

/**
 * The bottom of the navigation stack, not the screen on top. It changes to RentStart once the move
 * has succeeded.
 */
const getRoute = () => NavigationService.getState()?.routes[0].name;
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

/**
 * Opens the page for a rent of one month that starts in nine days. `answer` is the reply to the
 * move, `answers` adds replies to other methods, and `rent` overrides parameters of the route.
 */
async function open(answer: unknown, answers: Record<string, unknown> = {}, rent = {}) {
  const { sent } = await renderScreen('RentDateChangeFreedom', {
    params: {
      price: 30_000,
      period: 1,
      dateStart: `${addDays(cityToday(3), 9)}T10:00:00.000Z`,
      typeOrder: 'freedom',
      ...rent,
    },
    answers: { 'driving/moveStart': answer, ...answers },
    actions: [login({ accessToken: 'token' }), setVehicleID(7)],
  });
  // A function rather than a list, so that each call also counts the requests sent since the last
  // one.
  return () => sent.filter(({ method }) => method === 'driving/moveStart').map(({ params }) => params);
}

describeInTimeZones(() => {
  test('the day that is sent is the one on the screen, and it is sent once', async () => {
    // The answer takes 300 ms, so the second click of the double one falls into the time when the
    // first request is still under way.
    const getMoves = await open(() => new Promise((resolve) => setTimeout(resolve, 300, { status: 'ok' })));
    const day = addDays(cityToday(3), 5);
    await press(formatDateWithMonthNames(day, 'en'));
    expect(screen.getByText(new RegExp(`^${formatDateWithoutTime(day)} - `))).toBeTruthy();

    await userEvent.dblClick(await screen.findByRole('button', { name: 'Select' }));
    await waitFor(() => expect(getRoute()).toBe('RentStart'));
    // Comparing the whole list proves both the day and that there was a single request.
    expect(getMoves()).toEqual([expect.objectContaining({ vehicle_id: 7, date_start: day })]);
  });
});

test('a refused move is told, and can be tried again', async () => {
  const getMoves = await open(refusal(409, 'The car is taken'));
  await press(formatDateWithMonthNames(addDays(cityToday(3), 5), 'en'));
  await press('Select');
  expect(await screen.findByText(/^The start date has not changed/)).toBeTruthy();
  expect(getRoute()).toBe('RentDateChangeFreedom');

  // The page must have stayed usable with its day still chosen, as no other is pressed before the
  // second attempt.
  await press('Select');
  await waitFor(() => expect(getMoves()).toHaveLength(2));
});

test('a move whose answer was lost counts once the booking has the new day', async () => {
  const day = addDays(cityToday(3), 5);
  // The move gets no answer, but the booking that is asked for afterwards already starts on the
  // chosen day, and this counts as success.
  await open(loseConnection, { 'driving/getWaiting': { session: { date_start: `${day}T10:00:00.000Z` } } });
  await press(formatDateWithMonthNames(day, 'en'));
  await press('Select');
  await waitFor(() => expect(getRoute()).toBe('RentStart'));
});

test('a closed day looks like one on which no rent starts', async () => {
  const inDays = (count: number) => addDays(cityToday(3), count);
  const getColor = async (day: string) => {
    // Matches just the beginning, as the name of a day's button may go on after the date.
    const button = await screen.findByRole('button', {
      name: new RegExp(`^${formatDateWithMonthNames(day, 'en')}`),
    });
    // The cell shows the day without a leading zero, so "05" is looked up as "5".
    return getComputedStyle(within(button).getByText(String(Number(day.slice(8))))).color;
  };
  await open({}, { 'driving/getRestrictions': { restrictedFreedomDates: [inDays(5)] } });
  // Six days ahead is free and 40 days ahead is too late. The first check makes sure that the two
  // colours differ, without which the comparison below would prove nothing.
  const [free, tooLate] = [await getColor(inDays(6)), await getColor(inDays(40))];
  expect(free).not.toBe(tooLate);
  // The restrictions arrive after the calendar has been drawn, so the colour may change a moment
  // later.
  await waitFor(async () => expect(await getColor(inDays(5))).toBe(tooLate));
});

test('a moved rent keeps the days that a promotion has added to its months', async () => {
  const day = addDays(cityToday(3), 5);
  await open({}, {}, { bonusDays: 15 });
  await press(formatDateWithMonthNames(day, 'en'));
  // One month comes first and the 15 days after it: a start on 5 March gives 5 April and then 20
  // April.
  const end = formatDateWithoutTime(addDays(addMonthsWithin(day, 1), 15));
  expect(screen.getByText(`${formatDateWithoutTime(day)} - ${end}`)).toBeTruthy();
});

test('a chosen day that has passed by the return to the application is no longer chosen', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-30T18:00:00+03:00'), advanceTimers: true });
  await open({});
  await press('1 January 2027');
  await screen.findByRole('button', { name: 'Select' });
  // The order matters: the clock jumps while the application is in the background, and the return
  // to the foreground is what makes the page notice that 1 January is over.
  browserPhone.foreground.send('background');
  jest.setSystemTime(new Date('2027-01-02T10:00:00+03:00'));
  act(() => browserPhone.foreground.send('active'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Select' })).toBeNull());
  jest.useRealTimers();
});

test('who has gone elsewhere while the start moves is not called away, and finds the booking on the way back', async () => {
  await open(() => new Promise((resolve) => setTimeout(resolve, 300, { status: 'ok' })));
  await press(formatDateWithMonthNames(addDays(cityToday(3), 5), 'en'));
  await press('Select');
  act(() => NavigationService.navigate('SOS'));
  // Twice as long as the answer takes, so the move has ended while the other screen is still on
  // top.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(NavigationService.getState()?.routes.at(-1)?.name).toBe('SOS');
  act(() => NavigationService.goBack());
  // The success has not been lost: it takes effect as soon as the customer comes back to the page.
  await waitFor(() => expect(getRoute()).toBe('RentStart'));
});
