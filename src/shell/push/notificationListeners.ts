import { whenUnlocked } from '@/session/whenUnlocked';
import { haptics } from '@platform/haptics';
import { push } from '@platform/push';
import type { PushMessage } from '@platform/push.types';

import { onNotificationNavigate } from './onNotificationNavigate';

function follow(action?: string) {
  if (action) whenUnlocked(() => onNotificationNavigate(action.toUpperCase()));
}

const openNotification = (message: PushMessage | null) =>
  follow(message?.notification?.data?.action || message?.data?.action);

/** Messages that arrive while the application is open. Those with a text are for `onShow` to show. */
export const foregroundMessageListener = (onShow: (message: PushMessage) => void) =>
  push.onMessage((message) => {
    const { title, body, _data } = message.notification ?? {};
    if (!title && !body) return follow(message.data?.action);
    haptics.vibrate(50);
    onShow(message);
    follow(_data?.action);
  });

/** The notification by which the customer started the application. */
export const initialNotificationListener = () => push.getInitial().then(openNotification, () => undefined);

/** Notifications that the customer opens while the application is in the background. */
export const backgroundNotificationListener = () => push.onOpened(openNotification);
