/*
 * Checks what the token and topic functions return against what key-value storage holds
 * afterwards, with single push methods replaced where a case needs a failure or a delay. Storage
 * is emptied before a test and the replaced methods are restored after it, but the queue inside
 * the token module lives on from test to test.
 */
import { browserPhone } from '@platform/browserPhone';
import { keyValueStorage } from '@platform/keyValueStorage';
import { push } from '@platform/push';

import {
  deleteFirebaseToken,
  getFirebaseToken,
  retrieveFirebaseTokenAndSave,
  subscribeToFirebaseTopicForDeviceLanguage,
  unsubscribeFromFirebaseTopicForDeviceLanguage,
} from './pushToken';

const readStored = () => keyValueStorage.read('fcmToken');

beforeEach(async () => keyValueStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('trusts a stored token, and stores a new one', async () => {
  const getToken = jest.spyOn(push, 'getToken').mockResolvedValue('new');
  await keyValueStorage.write('fcmToken', 'stored');

  expect(await getFirebaseToken()).toBe('stored');
  expect(getToken).not.toHaveBeenCalled();
  expect(await retrieveFirebaseTokenAndSave()).toBe('new');
  expect(await readStored()).toBe('new');
});

// An empty token and an unregistered device both end in a falsy value, so the function returns
// before it writes and the older token survives.
test.each([
  ['gives an empty token', () => jest.spyOn(push, 'getToken').mockResolvedValue('')],
  ['has not registered the device', () => jest.spyOn(push, 'isRegistered').mockReturnValue(false)],
])('keeps the stored token when the push service %s', async (_case, arrange) => {
  await keyValueStorage.write('fcmToken', 'stored');
  arrange();

  expect(await retrieveFirebaseTokenAndSave()).toBeUndefined();
  expect(await readStored()).toBe('stored');
});

test('a slow sign-out leaves the token of the next sign-in alone', async () => {
  jest.spyOn(push, 'unsubscribeTopic').mockRejectedValue(new Error('offline'));
  // Resolves after 20 ms. Outside the queue, the removal that follows it would erase the token
  // that the sign-in below had already written.
  jest.spyOn(push, 'deleteToken').mockReturnValue(new Promise((resolve) => setTimeout(resolve, 20)));
  const unsubscribed = unsubscribeFromFirebaseTopicForDeviceLanguage('ru');
  const deleted = deleteFirebaseToken();

  expect(await retrieveFirebaseTokenAndSave()).toBe('browser-push-token');
  expect(await unsubscribed).toBe(false);
  await deleted;
  expect(await readStored()).toBe('browser-push-token');
});

// The first call stores "language_ru"; the second finds it there, differing from "language_en",
// and so unsubscribes it.
test('a phone in another language gets no news in the former one', async () => {
  await subscribeToFirebaseTopicForDeviceLanguage('ru');
  await subscribeToFirebaseTopicForDeviceLanguage('en');
  expect([...browserPhone.topics]).toEqual(['language_en']);
});
