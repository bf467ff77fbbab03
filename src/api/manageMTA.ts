import { logError } from '@packages/logger';
import { HTTP_REQUEST_TYPES } from '@packages/request';

import { getData } from './getData';
import { fetchRequest, sendRequest } from './sendRequest';

// The telematics service. Both give the answer's body, or the failure that kept the call from being sent.

/** Reads: without a network it waits for one. */
export const fetchMTA = <Content = unknown>(path: string, method?: string, params?: unknown) =>
  call<Content>(fetchRequest, path, method, params);

/** Changes something: without a network it fails at once. */
export const manageMTA = <Content = unknown>(path: string, method?: string, params?: unknown) =>
  call<Content>(sendRequest, path, method, params);

async function call<Content>(
  transfer: typeof fetchRequest,
  path: string,
  method: string = HTTP_REQUEST_TYPES.GET,
  params: unknown = {},
): Promise<Content | undefined> {
  try {
    const isGet = method === HTTP_REQUEST_TYPES.GET;
    const outcome = await transfer({
      endpoint: `mta/${path}`,
      method: isGet ? HTTP_REQUEST_TYPES.GET : HTTP_REQUEST_TYPES.POST,
      params,
    });
    return getData(outcome) as Content | undefined;
  } catch (failure) {
    logError('>>> nodeJsApi', 'manageMTA', { error: failure });
    return failure as Content;
  }
}
