import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { UserProfile } from '@/api/client';
import { loseConnection } from '@/api/testing/loseConnection';
import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { setUserId, setUserProfileOrigin } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { files } from '@platform/files.web';
import { randomId } from '@platform/randomId';

import { DOCUMENTS } from '../DOCUMENTS';
import { documentUpload } from '../upload/documentUpload';

const email = 'anna@example.com';
const card = { Pan: '220070******4417', bindingId: '1' };

const getButton = () => screen.getByRole('button', { name: 'Continue' });

async function openWithPhotos(answer: unknown, profile: Partial<UserProfile>, profileNow?: object) {
  const folder = `${files.documentsFolder}/VerificationPhotos`;
  const photos = DOCUMENTS.map(({ setPhoto }) => {
    const name = `${randomId()}.jpg`;
    return setPhoto({ name, path: `${folder}/${name}`, uri: `blob:${name}`, size: 4 });
  });
  for (const { payload } of photos) await files.write(payload.path, new Blob(['jpeg']));
  return renderScreen('KYCPassport', {
    actions: [login({ accessToken: 'token' }), setUserProfileOrigin(profile), ...photos],
    answers: { 'customer/client/image': answer, 'client/profile': profileNow },
  });
}

beforeEach(() => {
  hideScreens(['KYCPassport', 'Camera']);
  jest.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(null); // jsdom draws nothing
});
afterEach(() => {
  phone.network.online();
  jest.restoreAllMocks();
});

const ok = { status: 'ok' };

test.each([
  ['goes on to the card', ok, { email }, 'KYCCardValidation'],
  ['who has a card waits', ok, { email, ucsinfo: [card] }, 'KYCWait'],
  ['is asked for an e-mail first', ok, {}, 'KYCEmail'],
])('a customer with five photos %s', async (_case, answer, profile, route) => {
  await openWithPhotos(answer, profile);
  fireEvent.click(getButton());
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe(route));
});

test.each([
  ['refused', { status: 'error' }, /photos were not accepted/],
  ['lost on the way', loseConnection, /check your internet connection/],
  ['answered with an error page', () => new Response('<html>'), /try again later/],
])('photos that are %s stay for another try', async (_case, answer, message) => {
  const { sent } = await openWithPhotos(answer, { email });
  fireEvent.click(getButton());
  fireEvent.click(getButton());
  expect(await screen.findByText(message)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));

  expect(Object.values(store.getState().profile.userVerificationPhotos)).not.toContain(null);
  expect(getOpenRoutes()).toEqual(['KYCPassport']);
  expect(sent.filter(({ method }) => method === 'customer/client/image')).toHaveLength(1);
});

/** An upload whose answer is lost. The service had a photo before, of which the stored profile does not know. */
async function loseAnswer(photoAfterwards: string) {
  let photo = 'old.jpg';
  const lose = () => {
    photo = photoAfterwards;
    return loseConnection();
  };
  await openWithPhotos(lose, { email }, () => ({ status: 2, passport: { photo: [photo] } }));
  fireEvent.click(getButton());
}

test('photos that have arrived are not sent again, though their answer was lost', async () => {
  await loseAnswer('new.jpg');
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe('KYCCardValidation'));
});

test('photos that were lost are not mistaken for earlier ones', async () => {
  await loseAnswer('old.jpg');
  expect(await screen.findByText(/check your internet connection/)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
});

test('who has to take the photos again learns why', async () => {
  await openWithPhotos(ok, { status: CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO });
  expect(await screen.findByText(/came out blurry/)).toBeTruthy();
});

test('whoever has gone back from the e-mail step learns of a failure here', async () => {
  await openWithPhotos(loseConnection, {});
  act(() => void documentUpload.start(email));
  expect(await screen.findByText(/check your internet connection/)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
});

test('who has gone home before the photos were sent learns of the failure there', async () => {
  const answer = Promise.withResolvers<void>();
  await openWithPhotos(() => answer.promise.then(loseConnection), { email });
  fireEvent.click(getButton());
  act(() => NavigationService.resetRoot('HomeDrawer'));
  answer.resolve();
  expect(await screen.findByText(/photos of your documents may not have arrived/)).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);
});

test('without a network nothing is sent, and an upload that loses it does not go on for ever', async () => {
  const answer = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockReturnValue(ok);
  await openWithPhotos(answer, { email });
  phone.network.offline();
  fireEvent.click(getButton());
  expect(await screen.findByText(/check your internet connection/)).toBeTruthy();
  expect(answer).not.toHaveBeenCalled();

  phone.network.online();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
  phone.network.offline();
  expect(await screen.findByText(/check your internet connection/)).toBeTruthy();

  phone.network.online();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe('KYCCardValidation'));
});

test('an upload that ends after a sign-out leaves the next customer alone', async () => {
  const answer = Promise.withResolvers();
  const { sent } = await openWithPhotos(() => answer.promise, {});
  act(() => {
    store.dispatch(setUserId(7));
    void documentUpload.start(email);
  });
  const getCalls = () => sent.map(({ method }) => method);
  await waitFor(() => expect(getCalls()).toContain('customer/client/image'));
  act(() => {
    store.dispatch(logoutAndClearStore());
    store.dispatch(login({ accessToken: 'another' }));
  });
  answer.resolve(ok);
  await waitFor(() => expect(documentUpload.getRunning()).toBeUndefined());
  expect(getCalls()).not.toContain('client/changeEmail');
  expect(getOpenRoutes()).toEqual(['KYCPassport']);
});

test('without one of the photos there is no way on', async () => {
  await openWithPhotos(ok, { email });
  fireEvent.click(screen.getByRole('button', { name: /^Delete: Selfie/ }));
  expect(getButton()).toHaveProperty('disabled', true);
});

test.each([
  ['accepted again stays', 'Accept', 5],
  ['rejected is gone, even without a new one', 'Retake', 4],
])('a photo that is %s', async (_case, answer, count) => {
  await openWithPhotos(ok, { email });
  fireEvent.click(screen.getByRole('button', { name: /^Selfie/ }));
  const button = await screen.findByRole('button', { name: answer });
  fireEvent.click(button);
  fireEvent.click(button);
  act(() => NavigationService.navigate('KYCPassport'));
  expect(await screen.findByText(`${count} of 5 ready`)).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['KYCPassport']);
});
