import type { Continuation } from '@/base/Continuation';
import { NavigationService } from '@/navigation/NavigationService';
import { getRootAppState } from '@/store/getRootAppState';
import { watchSignOut } from '@/store/watchSignOut';
import { logError } from '@packages/logger';

import { actionAfterLogin } from './actionAfterLogin';
import { logout } from './logout';
import { navigateByStatus } from './navigateByStatus';
import { removeSpinner } from './removeSpinner';
import { withinTime } from './withinTime';

/**
 * Leads a customer who signed in on the way to something back to it: at once when they are registered, else by way
 * of what is still missing. Gives what the continuation gave, which may be a further step for the caller to take.
 */
export async function routerByStatus(callbackToContinueFlow?: Continuation): Promise<unknown> {
  if (!getRootAppState().auth.isAuthorized) return undefined;
  const hasLeft = watchSignOut();

  try {
    const profileData = await actionAfterLogin();
    if (hasLeft()) return undefined;
    // A blocked customer has been told so by then.
    if (NavigationService.getState()?.routes.at(-1)?.name === 'KYCFail') return removeSpinner();
    const result = await withinTime(navigateByStatus({ profileData, callbackToContinueFlow }));
    if (typeof result !== 'function') removeSpinner();
    return result;
  } catch (failure) {
    logError('>>> ROUTER', 'routerByStatus-try-catch', (failure as Error).message);
    if (!hasLeft()) logout();
    return undefined;
  }
}
