/*
 * Checks the function that sends a single request, from both ends: the address, headers and body
 * that reach `fetch`, and the outcome made of the answer. `send` supplies a project and an
 * endpoint, and returns both ends together. Failures are expected as resolved values, so no test
 * here has to catch one.
 */
import { BACKEND_SERVICES } from './BACKEND_SERVICES';
import { fetchAPI } from './fetchAPI';
import { getAPIHost } from './getAPIHost';
import type { FetchAPIOptions } from './request.types';
import { FETCH_API_CONNECTION_REFUSED_ERROR } from './requestErrors';

const ROOT = getAPIHost();
const answer = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
beforeEach(() => {
  fetchMock.mockReset().mockResolvedValue(answer({ result: 1 }));
  globalThis.fetch = fetchMock as typeof fetch;
});

/**
 * The options are spread last, so a case can replace the project or the whole `fetchAPIData`. The
 * last call is read because some tests send several times.
 */
async function send(options: Partial<FetchAPIOptions> = {}) {
  const fetchAPIData = { endpoint: 'client/profile' };
  const outcome = await fetchAPI({ projectId: 'carvesta', fetchAPIData, ...options });
  const [url, request] = fetchMock.mock.lastCall!;
  return { outcome, url, request, headers: request.headers as Record<string, string> };
}

// Each path is what follows the API root. `USER` has no slash of its own and its endpoint brings
// one, so "master-user" and "/customer/projects" join with a single slash. A service named by the
// request wins over `isCarControl`.
test.each<[string, Partial<FetchAPIOptions>, string]>([
  ["the project's own service", {}, 'api/pmobile/client/profile'],
  [
    'a service whose endpoints begin with a slash',
    { fetchAPIData: { endpoint: '/customer/projects', backendService: BACKEND_SERVICES.USER } },
    'master-user/customer/projects',
  ],
  [
    'a named service before car control',
    { fetchAPIData: { endpoint: 'x', backendService: BACKEND_SERVICES.FLOW }, isCarControl: true },
    'flow/x',
  ],
  ['a whole address, to which nothing is added', { customAPIHost: `${ROOT}auth` }, 'auth'],
  ['no service of an unknown project', { projectId: 'other' }, '/client/profile'],
])('sends to %s', async (_case, options, path) => {
  expect((await send(options)).url).toBe(ROOT + path);
});

// A city that isn't given is still sent, as an empty header, while a missing token leaves
// `Authorization` out altogether.
test('says who asks, in which language and from where', async () => {
  const { headers, request } = await send({ token: 'T', lang: 'en', customHeaders: { 'x-push-token': 'P' } });
  expect(request.method).toBe('POST');
  expect(headers).toMatchObject({
    Authorization: 'Bearer T',
    'X-Lang': 'en',
    'X-City': '',
    'x-project': 'carvesta',
    'x-push-token': 'P',
  });
  // A sign and four digits, such as +0300, with no colon.
  expect(headers['X-Timezone']).toMatch(/^[+-]\d{4}$/);
  expect((await send()).headers).not.toHaveProperty('Authorization');
});

// The method is POST unless the request names another, so the last two calls are POSTs, with and
// without `params`.
test('a GET has no body, a POST has one when there is something to say', async () => {
  const params = { a: 1 };
  expect(
    (await send({ fetchAPIData: { endpoint: 'x', method: 'GET', params } })).request.body,
  ).toBeUndefined();
  expect((await send({ fetchAPIData: { endpoint: 'x', params } })).request.body).toBe('{"a":1}');
  expect((await send()).request.body).toBeUndefined();
});

// A 404 with readable JSON keeps its status and data, and a body of `null` gives `undefined`. An
// error thrown by `fetch` becomes the outcome, and an unreadable 502 still carries its status
// beside the message.
test('every failure is an outcome', async () => {
  fetchMock.mockResolvedValue(answer({ error: 'gone' }, 404));
  expect((await send()).outcome).toEqual({ statusCode: 404, data: { error: 'gone' } });

  fetchMock.mockResolvedValue(answer(null));
  expect((await send()).outcome).toBeUndefined();

  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  expect((await send()).outcome).toMatchObject({ message: 'Failed to fetch' });

  fetchMock.mockResolvedValue(new Response('<html>', { status: 502 }));
  expect((await send()).outcome).toMatchObject({ message: expect.any(String), statusCode: 502 });

  // Good, though it says nothing.
  fetchMock.mockResolvedValue(new Response('', { status: 201 }));
  expect((await send()).outcome).toMatchObject({ statusCode: 201 });
});

// The page comes with status 200, so the outcome must not carry that status, or a caller that
// looks at it would take the page for success.
test('the sign-in page of a Wi-Fi network is no answer', async () => {
  fetchMock.mockResolvedValue(new Response('<html>Welcome to our hotel</html>'));
  const { outcome } = await send();
  expect(outcome).toBeInstanceOf(Error);
  expect(outcome).not.toHaveProperty('statusCode');
});

// In the second case `fetch` resolves but the body never ends, so the time limit has to cover
// reading the answer as well as waiting for it.
test.each([
  ['never answers', () => new Promise<Response>(() => undefined)],
  ['stalls in the middle of its answer', async () => new Response(new ReadableStream())],
])('20 seconds are enough for a server that %s', async (_case, respond) => {
  // The fake clock must be in place before `send` starts, or the limit would run on real time.
  jest.useFakeTimers();
  fetchMock.mockImplementation(respond);
  // Not awaited yet: the outcome comes only after the clock has been moved on.
  const sending = send();
  await jest.advanceTimersByTimeAsync(20_000);
  const { outcome, request } = await sending;
  expect(outcome).toBe(FETCH_API_CONNECTION_REFUSED_ERROR);
  expect(request.signal?.aborted).toBe(true); // nor does it arrive later
  jest.useRealTimers();
});
