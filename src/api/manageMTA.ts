import { logError } from '@packages/logger';
import { HTTP_REQUEST_TYPES } from '@packages/request';

import { getData } from './getData';
import { sendRequest } from './sendRequest';

/** A call to the telematics service. It gives the answer's body, or the failure that kept it from being sent. */
export async function manageMTA<Content = unknown>(
  path: string,
  method: string = HTTP_REQUEST_TYPES.GET,
  params: unknown = {},
): Promise<Content | undefined> {
  try {
    const isGet = method === HTTP_REQUEST_TYPES.GET;
    const outcome = await sendRequest({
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
