import type { FetchAPIData, FetchOutcome } from '@packages/request';

import type { Answer } from './answers';
import { CARVESTA_USER_STATUSES } from './CARVESTA_USER_STATUSES';
import { checkUserIsRestricted } from './checkUserIsRestricted';
import { connections } from './connectFetchApi';
import { getData } from './getData';
import { sendRequest, toFetchAPIData } from './sendRequest';
import type { RpcParamsEnvelope } from './sendRequest';

/**
 * Sends a request through everything that the request package does. It never fails: test what it gives. A customer who
 * can do nothing else before the answer is told at once that there is no network: set `waitForNetwork` to false.
 */
export async function fetchApi<Content = unknown>(
  request: FetchAPIData | RpcParamsEnvelope,
  { waitForNetwork }: { waitForNetwork?: boolean } = {},
): Promise<Answer<Content>> {
  let outcome: FetchOutcome;
  try {
    const fetchAPIData = 'endpoint' in request ? (request as FetchAPIData) : toFetchAPIData(request);
    outcome = await sendRequest(fetchAPIData, waitForNetwork);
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
