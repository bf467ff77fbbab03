import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

test.each([
  ['is named with its terms', [{ period: [1, 6], price: 32_900 }], 32_900],
  ['may be unknown to the service', [], undefined],
])('the price of another month %s', async (_case, freedomPrices, price) => {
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
