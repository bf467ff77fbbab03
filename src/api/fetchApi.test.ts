/*
 * Runs the request layer against a mocked global `fetch`, from the outgoing address and body to
 * the unwrapped answer or failure. `answerText` sets what the backend says, then `fetchApi` or
 * `fetchApiList` is called and its outcome compared. Both mocks are shared by the tests, so each
 * case sets its answer first. The tables at the end check the two predicates on plain values,
 * without a request.
 */
import { getAPIHost } from '@packages/request';
import { startRequests } from '@packages/request/testing/startRequests';

import { connectFetchApi } from './connectFetchApi';
import { fetchApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { isAnyResponseError } from './isAnyResponseError';
import { isGoodAnswer } from './isGoodAnswer';

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const onUserBlocked = jest.fn();
const REQUEST = { method: 'fines/getFines' };

/**
 * Both mocks are reset here, so call counts start at zero in each case. A new `Response` is built
 * per call because a body can be read only once.
 */
function answerText(body: string, status = 200) {
  fetchMock.mockReset().mockImplementation(async () => new Response(body, { status }));
  onUserBlocked.mockReset();
}

beforeAll(() => {
  globalThis.fetch = fetchMock as typeof fetch;
  connectFetchApi({ onUserBlocked, getUserTimezone: () => 3 });
});

// Must run before the `describe` below, whose `beforeAll` starts the requests for the rest of the
// file.
test('a call before the application stands is a failure, not an exception', async () => {
  expect(isGoodAnswer(await fetchApi(REQUEST))).toBe(false);
});

describe('once the application stands', () => {
  beforeAll(() => startRequests());

  test('names the method in the path and in the body', async () => {
    answerText('{"result":[1,2]}');
    expect(await fetchApi(REQUEST)).toEqual([1, 2]);
    const [url, { body }] = fetchMock.mock.lastCall!;
    expect(url).toBe(`${getAPIHost()}api/pmobile/fines/getFines`);
    expect(body).toBe('{"params":{"method":"fines/getFines"}}');
  });

  // `null` and `undefined` differ here: `{"result":0}` has the member but nothing in it and gives
  // `null`, while a record with neither `result` nor `data` gives `undefined`.
  test.each([
    ['a result', '{"result":{"a":1},"data":2}', { a: 1 }],
    ['data beside an empty result', '{"result":false,"data":5}', 5],
    ['a list', '[]', []],
    ['a text', '"ok"', 'ok'],
    ['an empty result', '{"result":0}', null],
    ['a record that says nothing', '{"statusCode":500,"message":"Internal server error"}', undefined],
    ['no JSON', '<html>Bad gateway</html>', undefined],
  ])('unwraps %s', async (_case, body, answer) => {
    answerText(body);
    expect(await fetchApi(REQUEST)).toEqual(answer);
  });

  const BLOCKED = { status: 'restricted', userStatus: 0, isFetchApiError: true };
  const UNKNOWN = { status: 'restricted', userStatus: 42, isFetchApiError: true };
  const ERROR = { status: 'error', isFetchApiError: true };

  // A code of 400 or 401 counts from the body or from the HTTP status, so one of them is enough.
  // With 403 in both, "user_blocked" stays a plain error, and so does a 401 whose message is not
  // in the map.
  test.each([
    ['a blocked customer', '{"error":{"code":400,"message":"user_blocked"}}', 200, BLOCKED],
    ['a blocked customer, by the status', '{"error":{"message":"user_blocked"}}', 401, BLOCKED],
    ['an unknown customer', '{"error":{"code":401,"message":"User not found!"}}', 200, UNKNOWN],
    ['a customer without access', '{"error":{"message":"access_denied"}}', 400, UNKNOWN],
    ['the same words for another reason', '{"error":{"code":403,"message":"user_blocked"}}', 403, ERROR],
    ['any other error', '{"error":{"code":401,"message":"Access denied! Token not found!"}}', 401, ERROR],
  ])('%s gives a failure', async (_case, body, status, failure) => {
    answerText(body, status);
    // A partial match, since an error also carries the backend's own `error`.
    expect(await fetchApi(REQUEST)).toMatchObject(failure);
    // Compares by identity, so a row for a blocked customer must use the `BLOCKED` constant
    // itself, not an equal object.
    expect(onUserBlocked).toHaveBeenCalledTimes(failure === BLOCKED ? 1 : 0);
  });

  test.each([
    ['an empty result is an empty list', '{"result":null}', []],
    ['holes are left out', '{"result":[null,1]}', [1]],
    ['a record is no list', '{"result":{"a":1}}', undefined],
    ['a refusal stays one', '{"result":{"code":400}}', { code: 400 }],
  ])('where a list is expected %s', async (_case, body, answer) => {
    answerText(body);
    expect(await fetchApiList(REQUEST)).toEqual(answer);
  });

  // Three items with `id` 1, null and absent leave one. If none is left the answer is `undefined`,
  // so that unusable items don't pass for an empty list.
  test.each([
    [
      'an item that lacks what a screen needs is left out',
      '{"result":[{"id":1},{"id":null},{}]}',
      [{ id: 1 }],
    ],
    ['a list of nothing else is no answer', '{"result":[{}]}', undefined],
    ['an empty list stays one', '{"result":[]}', []],
  ])('%s', async (_case, body, answer) => {
    answerText(body);
    expect(await fetchApiList<{ id: number }>(REQUEST, 'id')).toEqual(answer);
  });
});

test.each([
  ['a record', { success: true }, true],
  ['a false that came', false, true],
  ['no answer', undefined, false],
  ['an empty answer', null, false],
  ['a refusal in the answer', { code: 402, message: 'busy' }, false],
  ['a failure of the request layer', { status: 'error', error: 1, isFetchApiError: true }, false],
  ['an exception', new TypeError('Failed to fetch'), false],
  ['an error page', { statusCode: 500, message: 'Internal server error' }, false],
  ['a car that refused', { error: 'Timeout command send' }, false],
])('%s: is that a good answer?', (_case, answer, isGood) => {
  expect(isGoodAnswer(answer)).toBe(isGood);
});

test('a record with an empty code is no refusal', () => {
  expect(isAnyResponseError({ code: 0 })).toBe(false);
  expect(isAnyResponseError({ code: 400 })).toBe(true);
});
