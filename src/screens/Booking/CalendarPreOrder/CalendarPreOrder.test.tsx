/*
 * Picks a start day in the calendar and follows it into the shown range, the store and the next
 * route. It guards the difference of one day between the end that is displayed and the end that is
 * ordered.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { addDays, addMonths, cityToday, formatDateWithMonthNames, formatDateWithoutTime } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';

test('the rent is shown to its last day and ordered to the one after it', async () => {
  await renderScreen('CalendarPreOrder', {
    params: { single: true, period: 3, price: 32_900 },
    answers: {
      'driving/getRestrictions': {
        freedomBorders: { minPreorder: 5, maxPreorder: 30 },
        restrictedFreedomDates: null,
      },
    },
    actions: [login({ accessToken: 'token' })],
  });
  // Counted from today, as the clock isn't fixed here. Ten days ahead lies between the 5 and 30 of
  // the answer above.
  const from = addDays(cityToday(3), 10);
  // For a start on 10 March this is 10 June, while the text on the screen must end with 9 June.
  const till = addMonths(from, 3);
  const button = await screen.findByRole('button', { name: formatDateWithMonthNames(from, 'en') });
  // The day may be drawn before it can be pressed, so the click waits until it is enabled.
  await waitFor(() => expect(button).toHaveProperty('disabled', false));
  await userEvent.click(button);
  expect(
    screen.getByText(`${formatDateWithoutTime(from)} - ${formatDateWithoutTime(addDays(till, -1))}`),
  ).toBeTruthy();

  await userEvent.click(await screen.findByRole('button', { name: 'Select' }));
  expect(store.getState().order).toMatchObject({ selectedFrom: from, selectedTill: till });
  expect(NavigationService.getState()?.routes.at(-1)).toMatchObject({
    name: 'DealerMapPreOrder',
    params: { selectedFrom: from, selectedTill: till, period: 3, price: 32_900 },
  });
});
