import { logRequest, logResponse, logResponseError, logResponseStatus } from '@packages/logger';

import { getFetchParams } from './getFetchParams';
import { getRequestURL } from './getRequestURL';
import type { FetchAPIOptions, FetchOutcome } from './request.types';
import { FETCH_API_CONNECTION_REFUSED_ERROR } from './requestErrors';

const TAG = '>>> @carvesta/fetchApi v2.6.1';
const DEFAULT_TIMEOUT = 20_000;
const HIDDEN = '***';

/** Sends at once: no wait for the network, no token refresh. A failure is an outcome, not an exception. */
export const fetchAPI = (options: FetchAPIOptions): Promise<FetchOutcome> =>
  options.token ? fetchAPIAuthorized(options) : fetchAPIUnauthorized(options);

export const fetchAPIUnauthorized = (options: Omit<FetchAPIOptions, 'token' | 'customBody'>) =>
  fetchAPIAuthorized({ ...options, token: undefined, customBody: undefined });

export async function fetchAPIAuthorized(options: FetchAPIOptions): Promise<FetchOutcome> {
  const { fetchAPIData, signal, timeout = DEFAULT_TIMEOUT } = options;
  const url = getRequestURL(options);
  const request = await getFetchParams({ ...options, ...fetchAPIData });
  const loggedRequest = fetchAPIData.isPrivate ? { ...request, body: HIDDEN } : request;
  logRequest(TAG, url, loggedRequest);

  const cancellation = new AbortController();
  const cancel = () => cancellation.abort();
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);

  let isLate = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function receive(): Promise<FetchOutcome> {
    const response = await fetch(url, { ...request, signal: cancellation.signal });
    if (!isLate) logResponseStatus(TAG, url, response.status);
    const data = parse(await response.text(), response);
    if (!isLate) logResponse(TAG, url, fetchAPIData.isPrivate ? HIDDEN : data);
    return response.status && data ? { statusCode: response.status, data } : undefined;
  }

  // The clock runs until the whole body is there: an answer may also stall halfway.
  const waitTooLong = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      isLate = true;
      reject(FETCH_API_CONNECTION_REFUSED_ERROR);
      cancel(); // what was reported as failed must not reach the server minutes later
    }, timeout);
  });

  try {
    return await Promise.race([receive(), waitTooLong]);
  } catch (failure) {
    const outcome = (failure as { response?: FetchOutcome }).response ?? (failure as Error);
    logResponseError(TAG, url, loggedRequest, outcome);
    return outcome;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

function parse(text: string, { ok, status }: Response): unknown {
  try {
    return JSON.parse(text);
  } catch (failure) {
    // Some good answers have no body: the status still tells that they are good. A page with a good status is
    // somebody else's, like the sign-in of a Wi-Fi network, and tells nothing.
    throw ok && text ? failure : Object.assign(failure as Error, { statusCode: status });
  }
}
