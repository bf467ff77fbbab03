/*
 * Runs the real store and the real request functions against a fake `fetch`, to check which token
 * each request carries and what is left of the session afterwards. `APIProvider` is drawn before
 * each test, since it joins the two. A test then puts a session into the store, lets `serve` lay
 * out the answers, sends its request, and reads `sent` and the store. Some answers change the
 * session while they are being given, which is how events between a request and its answer are
 * played.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';

import { fetchApi } from '@/api/fetchApi';
import { handleKycDoc } from '@/api/handleKycDoc';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { loseConnection } from '@/api/testing/loseConnection';
import { postTirefitMake } from '@/api/tireFitting';
import { logout } from '@/session/logout';
import { logoutByService } from '@/session/logoutByService';
import { login } from '@/store/auth/authSlice';
import { setUserLanguage } from '@/store/locale/localeSlice';
import { setAwaitedPayment } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { connectIdentity } from '@packages/identity';
import { files } from '@platform/files';

import { APIProvider } from './APIProvider';

type Answer = () => Promise<Response>;
/**
 * Makes a new `Response` at each call, because a body can be read only once and one answer may
 * serve several requests.
 */
const json =
  (body: unknown, status = 200): Answer =>
  async () =>
    new Response(JSON.stringify(body), { status });

const NEW_PAIR = { accessToken: 'new', refreshToken: 'R2', expiresAt: '2999-01-01T00:00:00Z' };
/**
 * `signOutWithoutToken` compares this very message. A 401 in other words can still lead to a
 * refresh, but doesn't end the session there.
 */
const TOKEN_LOST = json({ error: { code: 401, message: 'Access denied! Token not found!' } }, 401);

let sent: { path: string; headers: Record<string, string> }[];
const getSentTo = (path: string) => sent.filter((request) => request.path.endsWith(path));

/** By the end of an address, or by what a request carries as its authorization. */
function serve(answers: Record<string, Answer>) {
  // The record begins anew here, so requests from before this call don't count.
  sent = [];
  globalThis.fetch = (async (url: string, { headers }: RequestInit) => {
    const path = new URL(url).pathname;
    const request = { path, headers: headers as Record<string, string> };
    sent.push(request);
    // The first key that fits wins, in the order of writing. 'Bearer old' refuses any path asked
    // for with the old token, while the same path with 'Bearer new' finds no key and gets the 201
    // below.
    const name = Object.keys(answers).find(
      (key) => path.endsWith(key) || request.headers.Authorization === key,
    );
    return name ? answers[name]() : json({ result: { ok: true } }, 201)();
  }) as typeof fetch;
}

/**
 * The date alone decides the way taken: one in 2020 calls for a refresh before the request is
 * sent, one in 2999 lets the old token go out and be refused first.
 */
const signIn = (expiresAt: string) =>
  store.dispatch(login({ accessToken: 'old', refreshToken: 'R1', expiresAt }));
const signInExpired = () => signIn('2020-01-01T00:00:00Z');
const isSignedIn = () => store.getState().auth.isAuthorized;

beforeEach(() => {
  connectIdentity({ logout: logoutByService });
  render(
    <Provider store={store}>
      <APIProvider>{null}</APIProvider>
    </Provider>,
  );
});

// In the third case `error` is a string and has no `code`, so only the status of 401 tells
// `isTokenRefused` about it.
test.each([
  ['finds the token expired', '2020-01-01T00:00:00Z', TOKEN_LOST],
  ['is refused, since the phone’s clock is slow', '2999-01-01T00:00:00Z', TOKEN_LOST],
  ['is refused in other words', '2999-01-01T00:00:00Z', json({ error: 'Error 401', message: 'No' }, 401)],
])('everybody who %s gets the new token from the same call', async (_case, expiresAt, refusal) => {
  signIn(expiresAt);
  serve({ 'auth/refresh': json(NEW_PAIR, 201), 'Bearer old': refusal });
  // The uploads name this file by its path, and the size of 9 below is the length of 'a picture'.
  await files.write('/documents/photo.jpg', 'a picture');
  const photo = { uri: '', path: '/documents/photo.jpg', name: 'photo.jpg', size: 9 };
  // All start together, so several need a new token while the first refresh is still under way.
  // They must share it.
  await Promise.all([
    handleKycDoc({
      passportPhoto: photo,
      registrationPhoto: photo,
      licenseFrontPhoto: photo,
      licenseBackPhoto: photo,
      selfiePhoto: photo,
    }),
    fetchApi({ method: 'client/profile' }),
    fetchApi({ method: 'fines/getFines' }),
    postTirefitMake('rent', '2026-03-10T07:00:00Z'),
  ]);

  expect(getSentTo('auth/refresh')).toHaveLength(1);
  // The last request to each path counts: where the old token was refused, an earlier one to the
  // same path carried 'Bearer old'.
  for (const path of ['client/profile', 'fines/getFines', 'make', 'client/image'])
    expect(getSentTo(path).at(-1)!.headers.Authorization).toBe('Bearer new');
  expect(store.getState().auth).toMatchObject({ token: 'new', refreshToken: 'R2', isAuthorized: true });
});

test('a refused refresh ends the session, and the request goes on as that of a guest', async () => {
  signInExpired();
  serve({ 'auth/refresh': json({ error: 'expired', message: 'The token has expired' }, 401) });
  await fetchApi({ method: 'client/profile' });

  expect(isSignedIn()).toBe(false);
  expect(getSentTo('client/profile')[0].headers).not.toHaveProperty('Authorization');
});

// Only a 401 from the refresh ends a session. In the second case the status is good, but
// `updateToken` throws an answer without `accessToken`.
test.each<[string, Answer]>([
  ['fails on the server', json({ error: 'Internal', message: 'Sorry' }, 500)],
  ['gives no token', json({ hello: 1 })],
  ['is lost with the connection', loseConnection],
])('a refresh that %s fails the request and leaves the customer signed in', async (_case, answer) => {
  signInExpired();
  serve({ 'auth/refresh': answer });
  expect(isGoodAnswer(await fetchApi({ method: 'client/profile' }))).toBe(false);

  expect(isSignedIn()).toBe(true);
  // The request isn't sent as a guest's either, unlike after a refused refresh.
  expect(getSentTo('client/profile')).toEqual([]);
});

test('a refresh that hangs signs nobody out', async () => {
  // The fake clock must be in place before the request, or the time limit would be set on the real
  // one and the test would wait for it.
  jest.useFakeTimers();
  signInExpired();
  serve({ 'auth/refresh': () => new Promise(() => undefined) });
  const request = fetchApi({ method: 'client/profile' });
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();

  expect(isGoodAnswer(await request)).toBe(false);
  expect(isSignedIn()).toBe(true);
});

test('who signs out while the token is refreshed stays signed out', async () => {
  signInExpired();
  serve({
    'auth/refresh': async () => {
      // Signing out inside the answer puts it between the sending of the refresh and its result.
      // `updateToken` then no longer finds R1 in the store, returns no tokens and skips `login`.
      logout();
      return json(NEW_PAIR)();
    },
  });
  await fetchApi({ method: 'client/profile' });
  expect(store.getState().auth).toMatchObject({ isAuthorized: false, token: null });
});

test('a refresh that is refused late has nothing to do with the customer who has signed in since', async () => {
  signInExpired();
  serve({
    'auth/refresh': async () => {
      logout();
      // The store now holds N1 while the refresh was asked for with R1, so its 401 concerns nobody
      // who is signed in.
      store.dispatch(login({ accessToken: 'next', refreshToken: 'N1' }));
      return json({ error: 'expired' }, 401)();
    },
  });
  await fetchApi({ method: 'client/profile' });
  expect(store.getState().auth.token).toBe('next');
  // What the former customer asked for must not go out with the token 'next'.
  expect(getSentTo('client/profile')[0].headers).not.toHaveProperty('Authorization');
});

// After the name come the answer to the refresh, the answer to the second try, the tokens sent in
// order, and whether the session lasts. In the third case 'old' is refused, 'new' is fetched and
// refused as well, and the customer is signed out after two requests.
test.each<[string, Answer, Answer, string[], boolean]>([
  [
    'was too old, though the phone’s slow clock says no',
    json(NEW_PAIR),
    json({ result: 1 }),
    ['old', 'new'],
    true,
  ],
  ['cannot be renewed now', loseConnection, TOKEN_LOST, ['old'], true],
  ['gives way to another refused one', json(NEW_PAIR), TOKEN_LOST, ['old', 'new'], false],
  ['is not renewed any more', json({ error: 'expired' }, 401), TOKEN_LOST, ['old'], false],
])('a refused token that %s', async (_case, renewal, secondAnswer, tokens, staysSignedIn) => {
  signIn('2999-01-01T00:00:00Z');
  const payment = {
    order: { orderId: 1, vehicleID: 7, typeOrder: 'freedom' },
    rentsBefore: [],
    time: Date.now(),
  };
  store.dispatch(setAwaitedPayment(payment));
  // Each request takes one answer from the front, so a third try would find none.
  const answers = [TOKEN_LOST, secondAnswer];
  serve({ 'auth/refresh': renewal, 'client/profile': () => answers.shift()!() });
  await fetchApi({ method: 'client/profile' });

  expect(getSentTo('client/profile').map(({ headers }) => headers.Authorization)).toEqual(
    tokens.map((token) => `Bearer ${token}`),
  );
  expect(isSignedIn()).toBe(staysSignedIn);
  expect(store.getState().profile.awaitedPayment).toEqual(payment); // home tells who has paid
});

test('the late refusal of a guest request does not end the session that has begun since', async () => {
  logout();
  serve({
    'client/profile': async () => {
      // The request left without a token, and `signOutWithoutToken` acts only if the refused token
      // is the one in the store.
      signIn('2999-01-01T00:00:00Z');
      return TOKEN_LOST();
    },
  });
  await fetchApi({ method: 'client/profile' });
  expect(isSignedIn()).toBe(true);
});

test('requests speak the language that the application speaks now', async () => {
  serve({});
  // `act` lets the provider draw again and pass on the new language before the request is made.
  // 'moscow' below is what it sends while the store has no city.
  act(() => void store.dispatch(setUserLanguage('ru')));
  await fetchApi({ method: 'client/profile' });
  expect(sent[0].headers).toMatchObject({ 'X-Lang': 'ru', 'X-City': 'moscow' });
});
