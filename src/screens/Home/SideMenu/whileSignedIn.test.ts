/*
 * Signs a customer in, starts a slow answer, changes the session before it arrives, and counts how
 * often the answer is applied.
 */
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';

import { whileSignedIn } from './whileSignedIn';

const signIn = (accessToken: string) => login({ accessToken });

test.each([
  ['counts for a customer whose token was renewed', [signIn('b')], 1],
  ['is nobody’s after a sign-out', [logoutAndClearStore()], 0],
  ['is not for the next customer', [logoutAndClearStore(), signIn('c')], 0],
])('a late answer %s', async (_case, actionsMeanwhile, timesApplied) => {
  store.dispatch(signIn('a'));
  const apply = jest.fn();
  // The watch begins with this call, so the actions below must come after it, within the 10 ms
  // before the answer.
  const arrival = whileSignedIn(new Promise((arrive) => setTimeout(arrive, 10)), apply);
  actionsMeanwhile.forEach(store.dispatch);
  await arrival;
  expect(apply).toHaveBeenCalledTimes(timesApplied);
});
