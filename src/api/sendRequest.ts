import { fetchAPIRef, HTTP_REQUEST_TYPES } from '@packages/request';
import type { FetchAPIData, FetchAPIOptions, FetchOutcome } from '@packages/request';

export type SendOptions = Pick<FetchAPIOptions, 'timeout' | 'signal'>;

/** Milliseconds that photos may take, on a slow network too. */
export const UPLOAD_TIME = 180_000;

/** The backend's own form: the name of a method and its arguments side by side. */
export type RpcParamsEnvelope = { method: string; [argument: string]: unknown };

// Everything in this folder is built on these two: `fetch…` reads, `send…` changes something. Both use the
// application's one way to the backend, and fail while there is none yet.

/** For what reads: it waits for the network. */
export const fetchRequest = (request: FetchAPIData) => transfer(request, true);

/** For what changes something: without a network it fails at once, so that nothing happens ten minutes later. */
export const sendRequest = (request: FetchAPIData, options?: SendOptions) =>
  transfer(request, false, options);

async function transfer(
  request: FetchAPIData,
  waitForNetwork: boolean,
  options: SendOptions = {},
): Promise<FetchOutcome> {
  if (!fetchAPIRef) throw new Error('No request can be sent before APIProvider has been shown.');
  return fetchAPIRef(request, options, waitForNetwork);
}

/** The method names the path and stands in the body once more. */
export const toFetchAPIData = (request: RpcParamsEnvelope): FetchAPIData => ({
  endpoint: request.method,
  method: HTTP_REQUEST_TYPES.POST,
  params: { params: request },
});
