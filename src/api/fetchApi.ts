import type { FetchAPIData, FetchOutcome } from '@packages/request';

import type { Answer } from './answers';
import { CARVESTA_USER_STATUSES } from './CARVESTA_USER_STATUSES';
import { checkUserIsRestricted } from './checkUserIsRestricted';
import { connections } from './connectFetchApi';
import { getData } from './getData';
import { fetchRequest, sendRequest, toFetchAPIData } from './sendRequest';
import type { RpcParamsEnvelope, SendOptions } from './sendRequest';

// None of these ever fails: test what they give.

/** Asks the backend for something. Without a network it waits for one. */
export const fetchApi = <Content = unknown>(request: FetchAPIData | RpcParamsEnvelope) =>
  complete<Content>(request, fetchRequest);

/** Changes something. Without a network it fails at once, and nothing is sent later. */
export const sendApi = <Content = unknown>(
  request: FetchAPIData | RpcParamsEnvelope,
  options?: SendOptions,
) => complete<Content>(request, (data) => sendRequest(data, options));

/**
 * Orders what is paid. The same call gives the same order again for a while, so that nobody pays twice; with another
 * `sum` it orders another thing.
 */
export const orderOnce = <Content>(request: RpcParamsEnvelope, sum?: number) =>
  connections.keepOrder(JSON.stringify([request, sum]), () => sendApi<Content>(request));

async function complete<Content>(
  request: FetchAPIData | RpcParamsEnvelope,
  transfer: typeof fetchRequest,
): Promise<Answer<Content>> {
  let outcome: FetchOutcome;
  try {
    outcome = await transfer('endpoint' in request ? (request as FetchAPIData) : toFetchAPIData(request));
  } catch (error) {
    return { status: 'error', error, isFetchApiError: true };
  }

  const data = getData(outcome);
  const userStatus = checkUserIsRestricted(
    data,
    outcome && 'data' in outcome ? outcome.statusCode : undefined,
  );
  if (userStatus === CARVESTA_USER_STATUSES.BLOCKED) connections.onUserBlocked();
  if (userStatus !== false) return { status: 'restricted', userStatus, isFetchApiError: true };

  if (typeof data !== 'object' || data === null || Array.isArray(data)) return data as Content;
  if ('error' in data && data.error) return { status: 'error', error: data.error, isFetchApiError: true };
  return unwrap<Content>(data);
}

function unwrap<Content>(body: { result?: Content; data?: Content }): Answer<Content> {
  if (body.result) return body.result;
  // A record without either member is no answer, whatever else it says.
  return body.data ?? ('result' in body || 'data' in body ? null : undefined);
}
