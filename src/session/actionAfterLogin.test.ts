/*
 * Signs in to the real store with prepared answers and checks what actionAfterLogin leaves there.
 */
import { answerWith } from '@/api/testing/answerWith';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';
import { startRequests } from '@packages/request/testing/startRequests';
import { sleep } from '@packages/ui-kit/sleep';

import { actionAfterLogin } from './actionAfterLogin';

test('the screens that a guest has opened get the record of who signs in', async () => {
  answerWith({ 'master-user/customer': { email: 'anna@mail.ru' } });
  startRequests();
  store.dispatch(login({ accessToken: 'token' }));
  await actionAfterLogin();
  // actionAfterLogin doesn't wait for loadCustomer, so the record may land after its promise has
  // resolved.
  await sleep(20);
  expect(store.getState().customerProfileReducer.email).toBe('anna@mail.ru');
});

test('a customer who signs out while the profile is loading leaves no id behind', async () => {
  answerWith({ 'client/profile': { status: 4, last_id: 7 } });
  startRequests();
  store.dispatch(login({ accessToken: 'token' }));
  await actionAfterLogin();
  // Shows first that the id does arrive; otherwise the null at the end would prove nothing.
  expect(store.getState().profile.userId).toBe(7);

  // Not awaited yet, so that the sign-out comes while the request is under way. The 7 that arrives
  // late must not be written back.
  const loading = actionAfterLogin();
  store.dispatch(logoutAndClearStore());
  await loading;
  expect(store.getState().profile.userId).toBeNull();
});
