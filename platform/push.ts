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

import { keyValueStorage } from './keyValueStorage';
import { orElse } from './orElse';
import type { Push, PushMessage } from './push.types';

const nothing = () => undefined;

const OPENED_KEY = 'openedNotifications';
let opened = keyValueStorage.read(OPENED_KEY).then(
  (ids) => ids?.split(' ') ?? [],
  (): string[] => [],
);

/**
 * The package reports a pressed notification again after each restart of the application, and on an iPhone the one of
 * a cold start to `onOpened` as well. Whoever restarts because its screen has failed would never get away from it.
 */
async function isNew({ messageId = '' }: { messageId?: string }) {
  const known = opened;
  opened = known.then((ids) => [...ids.slice(-9), messageId]);
  opened.then((ids) => keyValueStorage.write(OPENED_KEY, ids.join(' '))).catch(nothing);
  return !messageId || !(await known).includes(messageId);
}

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
      onNotificationOpenedApp(getMessaging(), async (message) => {
        if (await isNew(message)) listener(message as PushMessage);
      }),
    ),
  async getInitial() {
    const message = await getInitialNotification(getMessaging());
    return message && (await isNew(message)) ? (message as PushMessage) : null;
  },
  setBackgroundHandler: (handler) =>
    orElse(undefined, () =>
      setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage)),
    ),
};
