import { generateLogHeaders } from './generateLogHeaders';
import { getHeaders } from './getHeaders';
import { HTTP_REQUEST_TYPES } from './HTTP_REQUEST_TYPES';
import type { FetchAPIData, FetchAPIOptions } from './request.types';

type FetchParamsOptions = Omit<FetchAPIOptions, 'fetchAPIData'> &
  Pick<FetchAPIData, 'method' | 'params'> & { fcmToken?: string };

/** Method, headers and body as the HTTP client takes them. */
export async function getFetchParams({
  method = HTTP_REQUEST_TYPES.POST,
  projectId,
  token,
  appVersion,
  lang,
  city,
  fcmToken,
  params,
  customHeaders,
  customBody,
  isJsonStringify = true,
}: FetchParamsOptions) {
  const headers: Record<string, string> = {
    ...getHeaders(projectId, {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      // A car is commanded by GETs, to an address that never changes. Phones' `fetch` knows no option "cache".
      'Cache-Control': 'no-cache',
      'X-Lang': lang ?? 'ru',
      'X-City': city ?? '',
      'X-Timezone': getTimezone(),
      ...(token && { Authorization: `Bearer ${token}` }),
    }),
    ...(await generateLogHeaders(projectId, appVersion, fcmToken)),
    ...customHeaders,
  };
  if (method === HTTP_REQUEST_TYPES.GET) return { method, headers };

  const body = customBody ?? (isJsonStringify ? JSON.stringify(params) : (params as BodyInit | undefined));
  return { method, headers, body };
}

/** The phone's present offset from UTC, like "+0300". */
function getTimezone(): string {
  const minutes = -new Date().getTimezoneOffset();
  const twoDigits = (part: number) => String(Math.floor(part)).padStart(2, '0');
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${twoDigits(size / 60)}${twoDigits(size % 60)}`;
}
