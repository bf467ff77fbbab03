/*
 * Plays the push service in a browser through `browserPhone`: its traits give the permission and
 * the starting message, and `topics` takes the subscriptions. Registration is a variable of this
 * module, so reloading the page forgets it.
 */
import { browserPhone } from './browserPhone';
import type { Push } from './push.types';

const AUTHORISED = 1;
const DENIED = 0;

/**
 * Serves both permission methods, so asking puts no question and changes nothing.
 */
const getPermission = async () => (browserPhone.traits.allowsNotifications ? AUTHORISED : DENIED);
let isRegistered = false;

export const push: Push = {
  getPermission,
  requestPermission: getPermission,
  registerDevice: async () => void (isRegistered = true),
  isRegistered: () => isRegistered,
  unregisterDevice: async () => void (isRegistered = false),
  getToken: async () => 'browser-push-token',
  deleteToken: async () => undefined,
  onTokenRefresh: () => () => undefined,
  subscribeTopic: async (topic) => void browserPhone.topics.add(topic),
  unsubscribeTopic: async (topic) => void browserPhone.topics.delete(topic),
  onMessage: browserPhone.message.listen,
  onOpened: browserPhone.openedMessage.listen,
  async getInitial() {
    // Taken before `change` clears it, or the starting message would be lost.
    const { startedBy } = browserPhone.traits;
    browserPhone.change({ startedBy: null }); // the next start is an ordinary one
    return startedBy;
  },
  setBackgroundHandler: () => undefined,
};
