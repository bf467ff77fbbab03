/*
 * Runs `fetchAPI` against a mocked `fetch` and a simulated phone whose network is switched by
 * `isOnline`. The `Authorization` headers that were sent reveal which token was chosen. Fake
 * timers make the wait for the network pass at once, so a test must start its request, move the
 * clock and only then await the outcome.
 */
import { browserPhone } from '@platform/browserPhone';

import { createFetchAPI } from './createFetchAPI';
import type { FetchAPIInputs } from './createFetchAPI';
import { CODE_OFFLINE_ERROR } from './requestErrors';
import { withoutWaiting } from './withoutWaiting';

const REQUEST = { endpoint: 'client/profile' };
const expiresIn = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
/**
 * Gives `undefined` for a request that went out without the header.
 */
const getSentTokens = () =>
  fetchMock.mock.calls.map(([, { headers }]) => (headers as Record<string, string>).Authorization);

beforeEach(() => {
  jest.useFakeTimers();
  browserPhone.traits.isOnline = true;
  // Makes a new `Response` for each call, because a body can be read only once and several tests
  // send more than one request.
  fetchMock.mockReset().mockImplementation(async () => new Response('{"result":1}'));
  globalThis.fetch = fetchMock as typeof fetch;
});
afterEach(() => jest.useRealTimers());

function create(inputs: Partial<FetchAPIInputs> = {}) {
  return createFetchAPI({
    requestParams: { projectId: 'carvesta' },
    // Expired a second ago, so unless a test says otherwise, a request refreshes the token first
    // and goes out with "new".
    getAuth: () => ({ accessToken: 'old', refreshToken: 'R', expiresAt: expiresIn(-1) }),
    updateToken: async () => ({ accessToken: 'new' }),
    ...inputs,
  });
}

// The first request to find the token expired starts the refresh, and the other nine await the
// same promise. Ten separate refreshes would spend a refresh token that works only once.
test('ten requests that find the token expired share one refresh', async () => {
  const updateToken = jest.fn(async () => ({ accessToken: 'new' }));
  const { fetchAPI } = create({ updateToken });
  await Promise.all(Array.from({ length: 10 }, () => fetchAPI(REQUEST)));

  expect(updateToken.mock.calls).toEqual([['R']]);
  expect(getSentTokens()).toEqual(Array(10).fill('Bearer new'));
});

// The shared promise is dropped when it settles, even by failing. If it were kept, each later
// request would fail with the same old error.
test('a failed refresh fails the requests that wait for it, and the next request tries again', async () => {
  const updateToken = jest.fn().mockRejectedValueOnce('no answer').mockResolvedValue({ accessToken: 'new' });
  const { fetchAPI } = create({ updateToken });
  const outcomes = await Promise.allSettled([fetchAPI(REQUEST), fetchAPI(REQUEST)]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(fetchMock).not.toHaveBeenCalled();

  await fetchAPI(REQUEST);
  expect(getSentTokens()).toEqual(['Bearer new']);
});

// A token counts as expired 60 seconds early, so 59 is too late and 62 is still good. The dates
// are computed when this table is built, before the tests run, and the two spare seconds cover
// that delay. An unknown expiry becomes NaN, which no comparison finds expired.
test.each([
  ['expires in 59 seconds', expiresIn(59), 'Bearer new'],
  ['expires in 62 seconds', expiresIn(62), 'Bearer old'],
  ['expires nobody knows when', undefined, 'Bearer old'],
])('a token that %s', async (_case, expiresAt, sent) => {
  await create({ getAuth: () => ({ accessToken: 'old', expiresAt }) }).fetchAPI(REQUEST);
  expect(getSentTokens()).toEqual([sent]);
});

// Without an access token `getToken` returns before it looks at the refresh token.
test('a guest sends no token and refreshes none', async () => {
  const updateToken = jest.fn();
  await create({ updateToken, getAuth: () => ({ refreshToken: 'R' }) }).fetchAPI(REQUEST);
  expect(getSentTokens()).toEqual([undefined]);
  expect(updateToken).not.toHaveBeenCalled();
});

test('a request made offline goes out when the network returns', async () => {
  browserPhone.traits.isOnline = false;
  const request = create().fetchAPI(REQUEST);
  // A minute of polling, once a second, must send nothing. One more second is then enough to
  // notice the network.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetchMock).not.toHaveBeenCalled();

  browserPhone.traits.isOnline = true;
  await jest.advanceTimersByTimeAsync(1000);
  expect(await request).toEqual({ statusCode: 200, data: { result: 1 } });
});

test('who does not want to wait for the network is told at once', async () => {
  browserPhone.traits.isOnline = false;
  // The rejection is the code itself, not an `Error` round it, hence `toBe`. No timer has to run,
  // as the first check already throws.
  await expect(create().fetchAPI(REQUEST, {}, false)).rejects.toBe(CODE_OFFLINE_ERROR);
});

test('while a press is at work nobody waits, so that it cannot go on when the network returns', async () => {
  const { fetchAPI } = create();
  const pressed = withoutWaiting(async () => {
    browserPhone.traits.isOnline = false; // lost in the middle
    await fetchAPI(REQUEST);
  });
  await expect(pressed).rejects.toBe(CODE_OFFLINE_ERROR);

  // Made after the press has failed, this request waits again: the ban on waiting must end with
  // the press, however it ends.
  const later = fetchAPI(REQUEST);
  browserPhone.traits.isOnline = true;
  await jest.advanceTimersByTimeAsync(1000);
  expect(await later).toMatchObject({ statusCode: 200 });
});

// The abort is noticed after the current pause, before a token is asked for, so a cancelled
// request doesn't use up the refresh token either.
test('a request that was cancelled offline is never sent', async () => {
  browserPhone.traits.isOnline = false;
  const updateToken = jest.fn();
  const screen = new AbortController();
  const request = create({ updateToken }).fetchAPI(REQUEST, { signal: screen.signal });
  screen.abort();
  browserPhone.traits.isOnline = true;
  await jest.advanceTimersByTimeAsync(1000);

  // Cancelling resolves with an `Error`, whereas being offline without waiting rejects.
  expect(await request).toBeInstanceOf(Error);
  expect(fetchMock).not.toHaveBeenCalled();
  expect(updateToken).not.toHaveBeenCalled();
});
