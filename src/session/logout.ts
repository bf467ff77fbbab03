import type { RouteName } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';
import { deleteFirebaseToken, unsubscribeFromFirebaseTopicForDeviceLanguage } from '@packages/analytics';
import { deviceLanguageCode } from '@packages/localisation';
import { sleep } from '@packages/ui-kit/sleep';
import { network } from '@platform/network';

import { removeDocuments } from './documentFiles';

/** Makes the phone forget the customer, who goes on as a guest. The backend is not told. */
export function logout(route: RouteName = 'HomeDrawer') {
  store.dispatch(logoutAndClearStore());
  void stopPushMessages();
  removeDocuments().catch(() => undefined); // there is no folder before the first document
  NavigationService.reset<never>(route, {});
}

/** Without a network the token would stay, and whoever holds the phone next would get this customer's messages. */
async function stopPushMessages() {
  const { current } = deviceLanguageCode;
  while (!(await network.isConnected())) await sleep(1000);
  if (store.getState().auth.isAuthorized) return; // by now it is the next customer's
  if (current) void unsubscribeFromFirebaseTopicForDeviceLanguage(current);
  deleteFirebaseToken().catch(() => undefined); // phones without Google's services have none
}
