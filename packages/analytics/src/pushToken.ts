import { keyValueStorage } from '@platform/keyValueStorage';
import { push } from '@platform/push';

const TOKEN_KEY = 'fcmToken';
const TOPIC_KEY = 'languageTopic';
const LONGEST_WAIT = 10_000;

let lastOperation: Promise<unknown> = Promise.resolve();

/**
 * Starts an operation when the one before it has ended, so that the late end of a sign-out never takes the
 * token of the next sign-in. One that hangs is waited for ten seconds.
 */
function inTurn<Result>(operation: () => Promise<Result>) {
  const result = lastOperation.then(operation);
  const waitedEnough = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT));
  lastOperation = Promise.race([result.catch(() => undefined), waitedEnough]);
  return result;
}

export const registerDeviceInFirebase = () => push.registerDevice();

async function retrieveToken() {
  await registerDeviceInFirebase();
  const token = push.isRegistered() && (await push.getToken());
  if (!token) return undefined;
  await keyValueStorage.write(TOKEN_KEY, token);
  return token;
}

/** Asks the push service anew; nothing when it gives no token. */
export const retrieveFirebaseTokenAndSave = () => inTurn(retrieveToken);

/** The stored token, or a new one. */
export const getFirebaseToken = () =>
  inTurn(async () => (await keyValueStorage.read(TOKEN_KEY)) || retrieveToken());

export const deleteFirebaseToken = () =>
  inTurn(async () => {
    await push.deleteToken();
    await keyValueStorage.remove(TOKEN_KEY);
    await push.unregisterDevice();
  });

const getTopic = (lang: string) => `language_${lang}`;

/**
 * A failure is silent: the customer misses news in their language, no more. The push service remembers topics, so the
 * one of the phone's former language is given up: all news would come twice.
 */
export const subscribeToFirebaseTopicForDeviceLanguage = (lang: string) =>
  inTurn(async () => {
    const topic = getTopic(lang);
    const former = await keyValueStorage.read(TOPIC_KEY);
    await push.subscribeTopic(topic);
    if (former && former !== topic) await push.unsubscribeTopic(former);
    await keyValueStorage.write(TOPIC_KEY, topic);
  }).catch(() => undefined);

/** False when the push service fails. */
export const unsubscribeFromFirebaseTopicForDeviceLanguage = (lang: string) =>
  inTurn(() => push.unsubscribeTopic(getTopic(lang))).then(
    () => true,
    () => false,
  );
