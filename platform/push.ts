import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  registerDeviceForRemoteMessages,
  requestPermission,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unregisterDeviceForRemoteMessages,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import { orElse } from './orElse';
import type { Push, PushMessage } from './push.types';

const nothing = () => undefined;

// Without its native half, or without a configured project, the package throws from every call.
export const push: Push = {
  getPermission: async () => hasPermission(getMessaging()),
  async requestPermission() {
    if (Platform.OS === 'ios') return requestPermission(getMessaging());
    // The package asks nobody on Android, where the system has had a question of its own since version 13.
    await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
    return hasPermission(getMessaging());
  },
  registerDevice: async () => registerDeviceForRemoteMessages(getMessaging()),
  isRegistered: () => orElse(false, () => isDeviceRegisteredForRemoteMessages(getMessaging())),
  unregisterDevice: async () => unregisterDeviceForRemoteMessages(getMessaging()),
  getToken: async () => getToken(getMessaging()),
  deleteToken: async () => deleteToken(getMessaging()),
  onTokenRefresh: (listener) => orElse(nothing, () => onTokenRefresh(getMessaging(), listener)),
  subscribeTopic: async (topic) => subscribeToTopic(getMessaging(), topic),
  unsubscribeTopic: async (topic) => unsubscribeFromTopic(getMessaging(), topic),
  onMessage: (listener) =>
    orElse(nothing, () => onMessage(getMessaging(), (message) => listener(message as PushMessage))),
  onOpened: (listener) =>
    orElse(nothing, () =>
      onNotificationOpenedApp(getMessaging(), (message) => listener(message as PushMessage)),
    ),
  getInitial: async () => (await getInitialNotification(getMessaging())) as PushMessage | null,
  setBackgroundHandler: (handler) =>
    orElse(undefined, () =>
      setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage)),
    ),
};
