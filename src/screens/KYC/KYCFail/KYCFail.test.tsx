import { act, screen } from '@testing-library/react';

import { getPopupNotifications } from '@/api/client';
import { refusal } from '@/api/testing/refusal';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';

beforeEach(() => hideScreens(['KYCFail']));
afterEach(() => jest.restoreAllMocks());

test('who has read that they are turned away is told so again only after the next sign-in', async () => {
  const signIn = login({ accessToken: 'token' });
  await renderScreen('HomeDrawer', {
    actions: [signIn],
    answers: { 'client/popupNotifications': refusal(401, 'user_blocked') },
  });
  await act(getPopupNotifications);
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'KYCFail']);

  await press('Clear');
  expect(screen.queryByText('Sorry')).toBeNull();
  await act(getPopupNotifications);
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);

  act(() => [logoutAndClearStore(), signIn].forEach(store.dispatch));
  await act(getPopupNotifications);
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'KYCFail']);
});
