/*
 * Drives the public identity functions with `fetch` replaced and inspects the address, body and
 * headers they would send. The last table feeds ready outcomes straight to `netRouterAuth` and
 * counts the sign-outs.
 */
import { getAPIHost } from '@packages/request';
import type { FetchOutcome } from '@packages/request';

import {
  authGetAuthCode,
  authUserLogin,
  connectIdentity,
  generateHashDate,
  netRouterAuth,
  VCTAuthRefreshUserToken,
} from './index';

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
beforeEach(() => {
  // Builds a new Response per call, because a body can be read only once.
  fetchMock.mockReset().mockImplementation(async () => new Response('{"codeTtl":60}', { status: 201 }));
  globalThis.fetch = fetchMock as typeof fetch;
});
const getSent = () => {
  const [url, { body, headers }] = fetchMock.mock.lastCall!;
  return { url, body: JSON.parse(String(body)), headers: headers as Record<string, string> };
};

// All three spellings must reach the server as one number: the default region RU turns a leading
// 8, or a bare 7, into +7.
test.each(['79991234567', '+7 999 123-45-67', '8 (999) 123 45 67'])('signs in with "%s"', async (phone) => {
  await authUserLogin(phone, '0417', 'carvesta');
  expect(getSent()).toMatchObject({
    url: `${getAPIHost()}auth/otp`,
    body: { phone: '+79991234567', code: '0417' },
    headers: { 'x-project': 'carvesta', 'X-Lang': 'ru', 'X-City': 'moscow' },
  });
  expect(getSent().headers).not.toHaveProperty('Authorization');
});

test('a text that is no phone number is not sent', async () => {
  // The number is parsed before `fetchHandler` is entered, so its `catch` cannot turn this error
  // into undefined.
  await expect(authGetAuthCode('hello', 'carvesta')).rejects.toThrow('NOT_A_NUMBER');
  expect(fetchMock).not.toHaveBeenCalled();
});

test('the device proves itself anew every minute', async () => {
  const now = jest.spyOn(Date, 'now');
  const getIdAt = async (time: string) => {
    now.mockReturnValue(Date.parse(time));
    await VCTAuthRefreshUserToken('R', { projectId: 'carvesta' });
    // Neither the hexadecimal hash nor the guid contains an underscore, so the split gives exactly
    // two parts.
    return getSent().headers['X-Device-Id'].split('_');
  };
  const [hash, guid] = await getIdAt('2026-03-10T12:00:30Z');
  expect(hash).toMatch(/^[0-9a-f]{64}$/);
  expect(guid).toMatch(/^[0-9a-f-]{36}$/);
  // Minutes are rounded up after the milliseconds are cut off. 12:00:30 and 12:00:59 both count as
  // 12:01, and 12:01:00.900 becomes 12:01:00, which is still 12:01. One second later the count is
  // 12:02.
  expect(await getIdAt('2026-03-10T12:00:59Z')).toEqual([hash, guid]);
  expect(await getIdAt('2026-03-10T12:01:00.900Z')).toEqual([hash, guid]);
  const [nextHash, nextGuid] = await getIdAt('2026-03-10T12:01:01Z');
  expect(nextHash).not.toBe(hash);
  expect(nextGuid).toBe(guid);

  // The server counts the same minute: the digest of "29553841" for 12:01 UTC.
  now.mockReturnValue(Date.parse('2026-03-10T12:01:00Z'));
  expect(generateHashDate()).toBe(hash);
  now.mockRestore();
});

const TOKENS = { accessToken: 'a' };
const error = (statusCode?: number, text = '', message = '') => ({
  isError: true,
  error: text,
  statusCode,
  message,
});

// The last column is the expected number of sign-outs. An empty object still counts as content, so
// the 404 reaches the sign-out branch. The time-out has no `data`, so only its status survives and
// its own texts are dropped.
test.each<[string, FetchOutcome, unknown, number]>([
  ['a success', { statusCode: 201, data: TOKENS }, TOKENS, 0],
  [
    'a refusal',
    { statusCode: 400, data: { error: 'bad', message: 'Wrong code' } },
    error(400, 'bad', 'Wrong code'),
    0,
  ],
  ['a lost session', { statusCode: 401, data: { error: 'gone' } }, undefined, 1],
  ['an unknown customer', { statusCode: 404, data: {} }, undefined, 1],
  [
    'a time-out',
    {
      statusCode: 408,
      error: 'app_connection_refused',
      message: 'connection refused via application cause timeout',
    },
    error(408),
    0,
  ],
  ['no answer', undefined, error(), 0],
])('%s', async (_case, outcome, result, signOuts) => {
  const logout = jest.fn();
  // Replaces the connected function for each case, so the calls of one case are not counted in
  // another.
  connectIdentity({ logout });
  expect(await netRouterAuth(outcome)).toEqual(result);
  expect(logout).toHaveBeenCalledTimes(signOuts);
});
