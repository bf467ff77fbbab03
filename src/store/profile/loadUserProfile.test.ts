/*
 * Checks what a load of the profile gives its caller and what it leaves in the store, before a
 * backend with prepared answers. The table compares both for each kind of answer. The last test
 * lets two questions overlap and has the earlier one answered last.
 */
import { refusal } from '@/api/testing/refusal';

import { login } from '../auth/authSlice';
import { logoutAndClearStore } from '../logoutAndClearStore';
import { startStore } from '../testing/startStore';
import { getUserProfileOrigin } from './getUserProfileOrigin';
import { loadUserProfile } from './loadUserProfile';
import { setUserProfileOrigin } from './profileSlice';

const before = { status: 2, last_id: 7 };
const profile = { status: 4, last_id: 7 };
/**
 * Dispatched while the answer is under way: the profile asked for by the first customer must reach
 * neither the caller nor the second one.
 */
const nextCustomer = [logoutAndClearStore(), login({ accessToken: 'b' })];

test.each([
  ['a profile', profile, [], { profile, status: 4 }, [profile, 7]],
  ['a customer turned away', refusal(401, 'User not found!'), [], { status: 42 }, [before, null]],
  ['a failure', refusal(500, 'Broken'), [], {}, [before, null]],
  ['an answer that is no profile', 'nonsense', [], {}, [before, null]],
  ['a profile for somebody who has gone', profile, nextCustomer, {}, [{}, null]],
])('tells and keeps what came: %s', async (_case, answer, actionsMeanwhile, loaded, stored) => {
  const store = startStore({ 'client/profile': answer });
  store.dispatch(login({ accessToken: 'a' }));
  // This stores no user id, so `null` in the rows below shows that `setUserId` was never
  // dispatched.
  store.dispatch(setUserProfileOrigin(before));

  const loading = store.dispatch(loadUserProfile());
  actionsMeanwhile.forEach(store.dispatch);
  expect(await loading).toEqual(loaded);
  const { origin, userId } = store.getState().profile;
  expect([origin, userId]).toEqual(stored);
});

test('an older answer never replaces a newer profile', async () => {
  const slow = Promise.withResolvers();
  const answers = [slow.promise, profile];
  // The first request takes the slow promise, the second gets the profile at once.
  const store = startStore({ 'client/profile': () => answers.shift() });
  store.dispatch(login({ accessToken: 'a' }));
  const loading = store.dispatch(getUserProfileOrigin());
  await store.dispatch(loadUserProfile());
  slow.resolve(before);
  await loading;
  expect(store.getState().profile.origin).toEqual(profile);
});
