import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

test('nobody agrees to another month before its price is known', async () => {
  hideScreens(['ExtendVavovaSubscribe']);
  const terms = { freedomItems: [], freedomPrices: [{ period: [1, 6], price: 32_900 }] };
  await renderScreen('ExtendVavovaSubscribe', {
    params: { currentDateStart: '2026-01-10', currentDateEnd: '2026-04-10' },
    answers: { 'prolongation/prolongateInfo': terms },
    actions: [login({ accessToken: 'token' })],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Continue' }));
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'ExtendSubscribeWebview',
      params: { tariff: 'freedom', period: 3, price: 32_900 },
    }),
  );
});
