/*
 * Records each change of route in the store and, when the name of the screen is a new one, brings
 * the status bar, the focus, the tracking and the dialogs' data into line with it.
 */
import { setStatusBarTransparent, setStatusBarWhite } from '@/base/statusBar';
import type { RouteRecord } from '@/navigation/NavigationService';
import { ROUTES_WITH_TRANSPARENT_STATUS_BAR } from '@/navigation/routeLists';
import { setNavigationState } from '@/store/appState/appStateSlice';
import { store } from '@/store/store';
import { focusPage } from '@platform/focusPage';

import { reloadDialogData } from './reloadDialogData';
import { trackScreen } from './trackScreen';

const ROUTES_WITH_FRESH_DIALOGS = ['Home', 'RentGoing', 'RentGoingStack'];

/** What the application does whenever another screen comes into view. */
export function onRouteChange(prevRoute: RouteRecord | null, currentRoute?: RouteRecord) {
  // Stored before the check below, so that new parameters on the same route reach the state too.
  store.dispatch(setNavigationState({ currentRoute, prevRoute: prevRoute ?? undefined }));
  const name = currentRoute?.name;
  if (!name || name === prevRoute?.name) return;

  if (ROUTES_WITH_TRANSPARENT_STATUS_BAR.some((route) => route === name)) setStatusBarTransparent();
  else setStatusBarWhite();
  focusPage();
  void trackScreen(name, prevRoute?.name);
  // Coming from "SOS" to "Home" reloads for a signed-in customer, but not for a guest.
  if (store.getState().auth.isAuthorized && ROUTES_WITH_FRESH_DIALOGS.includes(name)) reloadDialogData();
}
