import { logError, logRequest, logResponse, logResponseStatus } from '@packages/logger';
import { BACKEND_SERVICES, getAPIHost } from '@packages/request';
import { timeLimit } from '@platform/timeLimit';

const TAG = '>>> nodeJsApi';

/**
 * A plain GET without any header. With `field` it gives that property of the HTTP response ("url" is the
 * address after all redirects), otherwise the JSON body. A failure gives nothing.
 */
export async function fetchApiGet<Content>(
  path: string,
  field: keyof Response | null = null,
): Promise<Content | undefined> {
  const url = getAPIHost() + BACKEND_SERVICES.CARVESTA + path;
  try {
    logRequest(TAG, 'fetchApiGet', { url });
    const response = await fetch(url, { signal: timeLimit() });
    logResponseStatus(TAG, 'fetchApiGet', response.status);
    if (field) {
      logResponse(TAG, 'fetchApiGet response returnableValue', response[field]);
      return response[field] as Content;
    }
    const content = await response.json();
    logResponse(TAG, 'fetchApiGet response json', content);
    return content;
  } catch (failure) {
    logError(TAG, 'fetchApiGet error', failure);
    return undefined;
  }
}
