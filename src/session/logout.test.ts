import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';
import { deviceLanguageCode } from '@packages/localisation';
import { sleep } from '@packages/ui-kit/sleep';
import { push } from '@platform/push';

import { logout } from './logout';

test('a sign-out forgets the customer at once, and stops the messages even when the push service fails', async () => {
  deviceLanguageCode.current = 'ru';
  const unsubscribed = jest.spyOn(push, 'unsubscribeTopic').mockRejectedValue('no network');
  const deleted = jest.spyOn(push, 'deleteToken').mockRejectedValue('no network');
  store.dispatch(login({ accessToken: 'token' }));

  logout();
  expect(store.getState().auth.isAuthorized).toBe(false);

  await sleep(20);
  expect(unsubscribed).toHaveBeenCalledWith('language_ru');
  expect(deleted).toHaveBeenCalled();
});
