import { CommonActions } from '@react-navigation/native';

import type { Continuation } from '@/base/Continuation';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteRecord } from '@/navigation/NavigationService';
import { getBonusMileagePromotions } from '@/session/getBonusMileagePromotions';
import { removeSpinner } from '@/session/removeSpinner';
import { routerByStatus } from '@/session/routerByStatus';
import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';
import { logError } from '@packages/logger';
import type { AuthTokens } from '@packages/request';

const SPINNER = 'Init';
/** Milliseconds after which nobody is kept before the spinner for a second question. */
const PATIENCE = 5000;

/** Signs the customer in, and leads on to what they came for or to what is still missing. */
export async function openSession(tokens: AuthTokens, onNext?: Continuation) {
  showSpinnerInsteadOfSignIn();
  try {
    store.dispatch(login(tokens));
    void getBonusMileagePromotions(tokens.accessToken); // no next screen waits for them
    const begin = Date.now();
    let furtherStep = await routerByStatus(onNext);
    const isStuck = NavigationService.getState()?.routes.at(-1)?.name === 'AuthError';
    if (isStuck && onNext && Date.now() - begin < PATIENCE) {
      // The profile was lost. That page would begin anew, without what the customer came for: ask once more.
      NavigationService.replace(SPINNER);
      furtherStep = await routerByStatus(onNext);
    }
    if (typeof furtherStep !== 'function') return;
    removeSpinner();
    await furtherStep();
  } catch (failure) {
    logError('>>> Code', 'initialize', (failure as Error).message);
    NavigationService.resetRoot('AuthError');
  }
}

/** Nobody may come back to the sign-in pages. `routerByStatus` removes the spinner. */
function showSpinnerInsteadOfSignIn() {
  const state = NavigationService.getState();
  if (!state) return;
  const routes: RouteRecord[] = state.routes.filter(({ name }) => name !== 'Phone' && name !== 'Code');
  NavigationService.dispatch(
    CommonActions.reset({
      ...state,
      routes: [...routes, { name: SPINNER, key: SPINNER }],
      index: routes.length,
    }),
  );
}
