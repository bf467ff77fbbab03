import type { RouteName } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';
import { deleteFirebaseToken, unsubscribeFromFirebaseTopicForDeviceLanguage } from '@packages/analytics';
import { deviceLanguageCode } from '@packages/localisation';

import { removeDocuments } from './documentFiles';

/** Makes the phone forget the customer, who goes on as a guest. The backend is not told. */
export function logout(route: RouteName = 'HomeDrawer') {
  store.dispatch(logoutAndClearStore());
  stopPushMessages();
  removeDocuments().catch(() => undefined); // there is no folder before the first document
  NavigationService.reset<never>(route, {});
}

function stopPushMessages() {
  const { current } = deviceLanguageCode;
  if (current) void unsubscribeFromFirebaseTopicForDeviceLanguage(current);
  deleteFirebaseToken().catch(() => undefined); // without a network the token stays; nobody can help that
}
