/*
 * Plays the move of a daily rent through the real page: choose a day, ask for the hour, send. The
 * first test changes the day after the hour has been asked for, the second lets the clock run past
 * the offered hour.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { addDays, cityToday, formatDateWithMonthNames } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

/**
 * Days are counted from the present one at UTC+3, which keeps the chosen ones within the week that
 * can be booked.
 */
const inDays = (count: number) => addDays(cityToday(3), count);
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('a day chosen after the hour is the day that is sent', async () => {
  const { sent } = await renderScreen('RentDateChangeCountry', {
    params: { dateStart: `${inDays(1)}T12:00:00.000Z`, dateEnd: `${inDays(4)}T12:00:00.000Z` },
    answers: { 'driving/moveStart': { status: 'ok' } },
    actions: [login({ accessToken: 'token' })],
  });
  await press(formatDateWithMonthNames(inDays(3), 'en'));
  await press('Select the start time');
  await press(formatDateWithMonthNames(inDays(5), 'en'));
  await press('Next');
  await waitFor(() => expect(NavigationService.getState()?.routes[0].name).toBe('RentStart'));
  // The hour was left alone, so the first one of a later day is sent, which is 9.
  expect(sent.find(({ method }) => method === 'driving/moveStart')?.params.date_start).toBe(
    `${inDays(5)} 09:00`,
  );
});

test('an hour that has become too early while the page was open is not sent', async () => {
  // At 13:25 the first hour is 13 + 4 = 17. From half past on it is 13 + 5 = 18, which the slider
  // has to show after the refused press.
  jest.useFakeTimers({ now: new Date('2026-12-26T13:25:00+03:00'), advanceTimers: true });
  const { sent } = await renderScreen('RentDateChangeCountry', {
    params: { dateStart: `${inDays(1)}T12:00:00.000Z`, dateEnd: `${inDays(4)}T12:00:00.000Z` },
    answers: { 'driving/moveStart': { status: 'ok' } },
    actions: [login({ accessToken: 'token' })],
  });
  await press(formatDateWithMonthNames(inDays(0), 'en'));
  await press('Select the start time');
  jest.setSystemTime(new Date('2026-12-26T13:40:00+03:00'));
  await press('Next');
  await waitFor(() => expect(screen.getByRole('slider').ariaValueNow).toBe('18'));
  expect(sent.map(({ method }) => method)).not.toContain('driving/moveStart');
  jest.useRealTimers();
});
