/*
 * Exercises the page that offers one more month of a Vavova subscription, on top of scripted
 * service answers. The first test follows the price from the terms to the parameters of the next
 * screen, with and without a matching band. The second one swaps the answer between requests and
 * passes through breakdown, debts and recovery on one mounted page.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

test.each([
  ['is named with its terms', [{ period: [1, 6], price: 32_900 }], 32_900],
  ['may be unknown to the service', [], undefined],
])('the price of another month %s', async (_case, freedomPrices, price) => {
  // From 10 January to 10 April are 3 months, so the price is looked up for the fourth, which the
  // band from 1 to 6 covers.
  hideScreens(['ExtendVavovaSubscribe']);
  await renderScreen('ExtendVavovaSubscribe', {
    params: { currentDateStart: '2026-01-10', currentDateEnd: '2026-04-10' },
    answers: { 'prolongation/prolongateInfo': { freedomPrices } },
    actions: [login({ accessToken: 'token' })],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Continue' }));
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'ExtendSubscribeWebview',
      params: { tariff: 'freedom', period: 3, price },
    }),
  );
});

test('a breakdown of the service is no refusal, and debts are one until they are paid', async () => {
  hideScreens(['ExtendVavovaSubscribe']);
  // The function below reads this variable at each request, so a new value changes the next answer
  // without another render.
  let answer: object = { code: 500, message: 'Broken' };
  await renderScreen('ExtendVavovaSubscribe', {
    params: { currentDateStart: '2026-01-10', currentDateEnd: '2026-04-10' },
    answers: { 'prolongation/prolongateInfo': () => answer, 'completion/getEndSessionDebt': [] },
    actions: [login({ accessToken: 'token' })],
  });
  const again = await screen.findByRole('button', { name: 'Try again' });
  answer = { code: 400 };
  await userEvent.click(again);
  await userEvent.click(await screen.findByRole('button', { name: 'Go to the fines' }));
  // Has to be set before the return, because going back is what makes the page ask again.
  answer = {};
  act(() => NavigationService.goBack());
  expect(await screen.findByRole('button', { name: 'Continue' })).toBeTruthy();
});
