import { setProfileType } from '@/api/client';
import { LOGIN_TYPES } from '@/base/accounts';
import { NavigationService } from '@/navigation/NavigationService';
import { setError } from '@/store/appState/appStateSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { getPromotions } from '@/store/profile/getPromotions';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
import { getFreedomYearPromotion } from '@/store/promotions/getFreedomYearPromotion';
import { store } from '@/store/store';
import { watchSignOut } from '@/store/watchSignOut';
import { logError } from '@packages/logger';

import { getBonusMileagePromotions } from './getBonusMileagePromotions';
import { getFirstRoute } from './getFirstRoute';
import { legalEntitiesInitialize } from './legalEntitiesInitialize';
import { navigateByStatus } from './navigateByStatus';
import { retrieveAndSendFcmToken } from './retrieveAndSendFcmToken';
import { withinTime } from './withinTime';

/**
 * Leads to the screen that fits the customer. In the first run, which also begins after the PIN and on "AuthError",
 * that screen replaces all others.
 */
export async function router(isFirstRunApp = false) {
  const { auth } = getRootAppState();
  if (!auth.token) {
    const route = getFirstRoute();
    const openRoutes = NavigationService.getState()?.routes.map(({ name }) => name);
    if (openRoutes?.join() !== route) NavigationService.reset(route); // a start begins there
    await store.dispatch(getPromotions());
    return;
  }

  try {
    await routeCustomer(auth.token, isFirstRunApp);
  } catch (failure) {
    const { message: errorMessage, stack: errorStack } = failure as Error;
    logError('>>> ROUTER', 'router-try-catch', { errorMessage, errorStack });
    store.dispatch(setError());
    NavigationService.reset('AuthError');
  }
}

async function routeCustomer(token: string, isFirstRunApp: boolean) {
  const hasLeft = watchSignOut();
  void retrieveAndSendFcmToken(token, 'router-if-token'); // the push service may be slow, or missing
  const { profile, status } = (await withinTime(store.dispatch(loadUserProfile()))) ?? {};
  if (hasLeft()) return; // the backend no longer knew the token, and `logout` has led home

  const profileData = profile ?? { status };
  const { vehicleID } = getRootAppState().profile;
  const isCompany = profile?.type === LOGIN_TYPES.ORG;
  if (isCompany && profile.org) await legalEntitiesInitialize(profile);
  else {
    // Without a record of a company, somebody drives a company's car, or has only looked at its registration, and then
    // closed the application.
    if (isCompany && !vehicleID) await withinTime(setProfileType('person'));
    if (hasLeft()) return;
    await navigateByStatus({ profileData, isFirstRunApp, parentProps: { vehicleID } });
  }

  // No first screen waits for these.
  if (!profile) return;
  void store.dispatch(getPromotions());
  void store.dispatch(getFreedomYearPromotion());
  void getBonusMileagePromotions(token);
}
