/*
 * Injects callbacks into the identity and API code, which therefore need not import session or
 * store code for them.
 */
import { connectFetchApi } from '@/api/connectFetchApi';
import { NavigationService } from '@/navigation/NavigationService';
import { logoutByService } from '@/session/logoutByService';
import { openKYCFail } from '@/session/openKYCFail';
import { whenUnlocked } from '@/session/whenUnlocked';
import { getRootAppState } from '@/store/getRootAppState';
import { keepOrder } from '@/store/profile/openOrders';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { connectIdentity } from '@packages/identity/connectIdentity';

/** Hands lower layers what they need of higher ones. Called once, before the first view. */
export function connect() {
  connectIdentity({ logout: logoutByService });
  // The callbacks read the state when they are called, so the timezone is that of the current
  // profile and not of the start.
  connectFetchApi({
    onUserBlocked: () => whenUnlocked(openKYCFail),
    getUserTimezone: () => selectUserTimezone(getRootAppState()),
    keepOrder: (call, order) => store.dispatch(keepOrder(call, order)),
  });
  // Where `globalThis.phone` doesn't exist, the assignment goes to a throwaway object and has no
  // effect.
  if (__DEV__ || process.env.EXPO_PUBLIC_PHONE_CONTROL === '1')
    Object.assign(globalThis.phone ?? {}, { show: NavigationService.navigate });
}
