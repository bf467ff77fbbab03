import { useEffect } from 'react';

import { getUserProfile } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { logout } from '@/session/logout';
import { whenUnlocked } from '@/session/whenUnlocked';
import { setNavigationState } from '@/store/appState/appStateSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { store } from '@/store/store';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { sleep } from '@packages/ui-kit/sleep';
import { foreground } from '@platform/foreground';

import { reloadDialogData } from './reloadDialogData';

/** Brings the application up to date when the customer returns to it. */
export function useForeground() {
  useEffect(() => {
    let wasActive = foreground.getState() === 'active';
    return foreground.onChange((state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;

      const screenName = getRootAppState().appState.navigationState.currentRoute?.name;
      if (isActive) APP_ANALYTIC_EVENTS.app_restored(screenName);
      else APP_ANALYTIC_EVENTS.app_minimized(screenName);
      if (isActive) whenUnlocked(catchUp);
    });
  }, []);
}

function catchUp() {
  const { navigationState } = getRootAppState().appState;
  store.dispatch(setNavigationState(navigationState)); // a return is a visit too, and brings new offers into sight
  void awaitUserProfile();
  reloadDialogData();
}

/**
 * Signs out a customer whose account has been deleted meanwhile. It goes by way of the store, which drops what comes
 * after somebody else has signed in.
 */
const awaitUserProfile = () =>
  store.dispatch(async (dispatch) => {
    await sleep(500);
    const profile = await getUserProfile();
    if (isGoodAnswer(profile) && profile.isDeleted) dispatch(() => logout());
  });
