import { answerWith } from '@/api/testing/answerWith';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';
import { startRequests } from '@packages/request/testing/startRequests';

import { actionAfterLogin } from './actionAfterLogin';

test('a customer who signs out while the profile is loading leaves no id behind', async () => {
  answerWith({ 'client/profile': { status: 4, last_id: 7 } });
  startRequests();
  store.dispatch(login({ accessToken: 'token' }));
  await actionAfterLogin();
  expect(store.getState().profile.userId).toBe(7);

  const loading = actionAfterLogin();
  store.dispatch(logoutAndClearStore());
  await loading;
  expect(store.getState().profile.userId).toBeNull();
});
