/*
 * Checks on the application's own store that a sign-out, and not a mere change of token, makes
 * pending answers void. Each row starts two requests as customer `a`, dispatches its actions while
 * they wait, and then looks at what reached `profile`.
 */
import { answerWith } from '@/api/testing/answerWith';
import { startRequests } from '@packages/request/testing/startRequests';

import { login } from './auth/authSlice';
import { logoutAndClearStore } from './logoutAndClearStore';
import { getUserIsWinNewYearGame } from './profile/getUserIsWinNewYearGame';
import { getUserProfileOrigin } from './profile/getUserProfileOrigin';
import { store } from './store';

const signIn = (accessToken: string) => login({ accessToken });

test.each([
  ['counts for a customer whose token was renewed', [signIn('b')], 7, true],
  ['is nobody’s after a sign-out', [logoutAndClearStore()], undefined, false],
  ['is not for the next customer', [logoutAndClearStore(), signIn('c')], undefined, false],
])('a late answer %s', async (_case, actionsMeanwhile, last_id, isWinGame) => {
  answerWith({ 'client/profile': { status: 4, last_id: 7 }, 'nest-carvesta/new-year-promo/check-vin': true });
  startRequests();
  store.dispatch(signIn('a'));

  // Started before the actions below, so both belong to the customer with token `a`.
  const answers = [store.dispatch(getUserProfileOrigin()), store.dispatch(getUserIsWinNewYearGame())];
  // Runs before anything is awaited, so these actions precede the handling of the answers.
  actionsMeanwhile.forEach(store.dispatch);
  await Promise.all(answers);

  const { profile } = store.getState();
  // The rows share one store. After the first has left 7 and `true`, the second passes only if the
  // sign-out clears them and the late answers do not bring them back.
  expect([profile.origin.last_id, profile.isWinGame]).toEqual([last_id, isWinGame]);
});
