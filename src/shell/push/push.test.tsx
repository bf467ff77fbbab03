/*
 * Runs the whole application on a simulated phone and checks what push messages do to the open
 * routes, the banner and the requests. Each test calls `start`, which clears the shared store,
 * signs a customer in or leaves a guest, and waits for the first screen. Messages then come
 * through `browserPhone`, either arriving in the foreground or opened by the customer.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { answerWith } from '@/api/testing/answerWith';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/session/logout';
import { router } from '@/session/router';
import { login, setPinCode } from '@/store/auth/authSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { setOnboardingViewed } from '@/store/persistAppState/persistAppStateSlice';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';
import { browserPhone } from '@platform/browserPhone';
import type { PushMessage } from '@platform/push.types';

import { AppWrapper } from '../AppWrapper';
import { RootProviders } from '../RootProviders';
import { getOpenRoutes } from '../testing/getOpenRoutes';
import { hideScreens } from '../testing/hideScreens';

/**
 * Its presence is what counts: no test here types a PIN.
 */
const pin = { salt: '', digest: '', N: 2, r: 1, p: 1 };
const customer = [login({ accessToken: 'token' })];
const guest = [logoutAndClearStore()];

async function start(actions: Parameters<typeof store.dispatch>[0][], firstRoute = 'HomeDrawer') {
  hideScreens();
  const sent = answerWith({
    'client/profile': { status: 4, last_id: 1, ucsinfo: [{ bindingId: '1' }] },
    'driving/getActiveDrivings': [],
  });
  // Clearing comes first, since the store outlives each test and would carry over the last
  // customer.
  for (const action of [logoutAndClearStore(), setOnboardingViewed(), ...actions]) store.dispatch(action);
  render(
    <RootProviders>
      <AppWrapper />
    </RootProviders>,
  );
  await waitFor(() => expect(getOpenRoutes()).toEqual([firstRoute]));
  return sent;
}

test('who signs out gets no more news, until somebody signs in', async () => {
  await start(customer);
  // Compares the prefix alone, so the test does not depend on the language in use.
  const getsNews = () => [...browserPhone.topics].some((topic) => topic.startsWith('language_'));
  await waitFor(() => expect(getsNews()).toBe(true));

  act(() => logout());
  await waitFor(() => expect(getsNews()).toBe(false));
  // The wait above ends as soon as the topic is gone. This pause gives a late subscription the
  // time to bring it back, which the next line would catch.
  await act(() => sleep(50));
  expect(getsNews()).toBe(false);

  act(() => void store.dispatch(customer[0]));
  await waitFor(() => expect(getsNews()).toBe(true));
});

const text = { title: 'Carvesta', body: 'Новости' };

// A row holds the case, the message, the route expected on top, whether the banner shows, and the
// methods that must have been called. The last row writes its action in small letters, which
// `follow` raises to capitals. Having no text, it opens `KYCWait`, whereas the same action with a
// text leaves the customer where they are.
test.each<[string, PushMessage, string, boolean, ...string[]]>([
  ['news', { notification: text }, 'HomeDrawer', true],
  [
    'a check by hand',
    { notification: text, data: { action: 'MANUAL_SCORING' } },
    'HomeDrawer',
    true,
    'client/getBanners',
  ],
  [
    'a passed check',
    { notification: text, data: { action: 'SCORING_APPROVED' } },
    'KYCSuccess',
    false,
    'client/getBanners',
  ],
  [
    'an invitation',
    { notification: text, data: { action: 'ADD_DRIVER_REQUEST' } },
    'HomeDrawer',
    false,
    'client/receivingInvitations',
  ],
  ['an action without a text', { data: { action: 'manual_scoring' } }, 'KYCWait', false],
])('a message in the foreground: %s', async (_case, message, route, isShown, ...reloaded) => {
  const sent = await start(customer);
  // Empties the very array that goes on collecting requests, so those made during the start cannot
  // satisfy the expectation below.
  sent.length = 0;
  await act(async () => browserPhone.message.send(message));

  expect(getOpenRoutes()?.at(-1)).toBe(route);
  expect(Boolean(screen.queryByText('Новости'))).toBe(isShown);
  expect(sent.map(({ method }) => method)).toEqual(expect.arrayContaining(reloaded));
  if (isShown) fireEvent.click(screen.getByText('Hide notification'));
  expect(screen.queryByText('Новости')).toBeNull();
});

test('congratulations leave the way to what the customer came for to the page that awaits them', async () => {
  await start(customer);
  const message = { notification: text, data: { action: 'SCORING_APPROVED' } };
  const approve = () => act(async () => browserPhone.message.send(message));
  // `openCheckOutcome` looks at whether `onSuccess` is there, so an empty callback is enough to
  // make it hold back.
  act(() => NavigationService.navigate('KYCWait', { onSuccess: () => undefined }));
  await approve();
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'KYCWait']);

  act(() => NavigationService.navigate('SOS')); // who reads something else by then learns it there
  await approve();
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'KYCWait', 'SOS', 'KYCSuccess']);
});

/**
 * The action sits in the notification's own data, where `openNotification` looks first, and it too
 * is in small letters.
 */
const fine: PushMessage = { notification: { data: { action: 'you_are_fined' } } };

test('a notification waits behind the PIN', async () => {
  // Has to be set before the start, or the application would find no notification to begin with.
  browserPhone.change({ startedBy: fine });
  await start([...customer, setPinCode(pin)], 'PinCodeScreen');
  await act(async () => browserPhone.message.send({ notification: text }));
  expect(getOpenRoutes()).toEqual(['PinCodeScreen']);
  expect(screen.queryByText('Новости')).toBeNull();

  // Takes the place of entering the PIN. Both messages were held back until now: the one that
  // started the application opens `FineList`, and the other shows its banner.
  await act(() => router(true));
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'FineList']);
  expect(screen.getByText('Новости')).toBeTruthy();
});

test('a notification opens nothing for a guest, nor for whoever signs in next', async () => {
  await start(guest);
  await act(async () => browserPhone.openedMessage.send(fine));
  // Signing in and moving on would bring out a notification that had been kept for later; `SOS`
  // alone on top of the home screen shows that it was dropped.
  act(() => void store.dispatch(customer[0]));
  act(() => NavigationService.navigate('SOS'));
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'SOS']);
});

test('a message that was not hidden goes with the customer', async () => {
  await start(customer);
  await act(async () => browserPhone.message.send({ notification: text }));
  expect(screen.getByText('Новости')).toBeTruthy();
  act(() => logout());
  // Checked without waiting, so the banner has to be gone as soon as the sign-out has been drawn.
  expect(screen.queryByText('Новости')).toBeNull();
});
