/*
 * Checks what a sign-out takes from the phone: the session, the push messages and the documents.
 * `logout` returns before its background work is done and gives no promise, so the tests wait for
 * the effects themselves.
 */
import { waitFor } from '@testing-library/react';

import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';
import { deviceLanguageCode } from '@packages/localisation';
import { sleep } from '@packages/ui-kit/sleep';
import { files } from '@platform/files';
import { push } from '@platform/push';

import { SHARED_DOCUMENTS } from './documentFiles';
import { logout } from './logout';

test('a sign-out forgets the customer at once, and stops the messages even when the push service fails', async () => {
  // The topic is named after this code, and without one there is no unsubscribing.
  deviceLanguageCode.current = 'ru';
  const unsubscribed = jest.spyOn(push, 'unsubscribeTopic').mockRejectedValue('no network');
  const deleted = jest.spyOn(push, 'deleteToken').mockRejectedValue('no network');
  store.dispatch(login({ accessToken: 'token' }));

  logout();
  // Asked right after the call, with no waiting: the store has to be cleared synchronously.
  expect(store.getState().auth.isAuthorized).toBe(false);

  await waitFor(() => expect(deleted).toHaveBeenCalled());
  expect(unsubscribed).toHaveBeenCalledWith('language_ru');
});

test('who signs out without a network gets no more messages once it is back', async () => {
  const deleted = jest.spyOn(push, 'deleteToken').mockResolvedValue();
  // The spy may still hold the call from the test above, which would fail the check that nothing
  // has been deleted.
  deleted.mockClear();
  phone.network.offline();
  logout();
  await sleep(20);
  expect(deleted).not.toHaveBeenCalled();

  phone.network.online();
  // The network is asked once a second, so the usual limit of waitFor, 1000 ms, could run out just
  // before the next look.
  await waitFor(() => expect(deleted).toHaveBeenCalled(), { timeout: 2000 });
});

test('documents that the customer has read or shared go with the sign-out', async () => {
  const picture = { name: 'car.jpg', path: `${files.cacheFolder}/car.jpg` };
  // The first is found by ".pdf" in its name, the second goes with its whole folder. The picture
  // matches neither rule and stays.
  const documents = [`${files.cacheFolder}/contract.pdf`, `${SHARED_DOCUMENTS}/act.pdf`];
  for (const path of [picture.path, ...documents]) await files.write(path, 'content');

  logout();
  await waitFor(async () => expect(await files.list(files.cacheFolder)).toEqual([picture]));
});
