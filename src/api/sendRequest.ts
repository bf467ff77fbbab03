import { fetchAPIRef, HTTP_REQUEST_TYPES } from '@packages/request';
import type { FetchAPIData, FetchOutcome } from '@packages/request';

/** The backend's own form: the name of a method and its arguments side by side. */
export type RpcParamsEnvelope = { method: string; [argument: string]: unknown };

/** Sends through the application's one way to the backend; fails while there is none yet. */
export async function sendRequest(request: FetchAPIData, waitForNetwork?: boolean): Promise<FetchOutcome> {
  if (!fetchAPIRef) throw new Error('No request can be sent before APIProvider has been shown.');
  return fetchAPIRef(request, {}, waitForNetwork);
}

/** The method names the path and stands in the body once more. */
export const toFetchAPIData = (request: RpcParamsEnvelope): FetchAPIData => ({
  endpoint: request.method,
  method: HTTP_REQUEST_TYPES.POST,
  params: { params: request },
});
