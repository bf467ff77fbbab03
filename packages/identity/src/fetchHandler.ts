/*
 * Adds the device id and push token to an identity call and sends it to the endpoint's full
 * address. A failure is logged and becomes undefined.
 */
import { logError } from '@packages/logger';
import { fetchAPI, getAPIHost } from '@packages/request';
import type { FetchOutcome } from '@packages/request';

import { generateHashDate, getUniqueGuid } from './deviceId';
import type { FetchHandlerOptions } from './identity.types';

/** Sends at once, without the wait for the network and the token refresh of other requests. */
export async function fetchHandler({
  fcmToken = '',
  city = 'moscow',
  ...options
}: FetchHandlerOptions): Promise<FetchOutcome> {
  try {
    const deviceId = `${generateHashDate()}_${await getUniqueGuid()}`;
    // Without `await`, a rejected call would bypass the `catch`. The options come first so that
    // the address and headers set here win.
    return await fetchAPI({
      ...options,
      city,
      customAPIHost: getAPIHost() + options.fetchAPIData.endpoint,
      customHeaders: { 'X-Device-Id': deviceId, 'x-push-token': fcmToken },
    });
  } catch (failure) {
    logError('>>> @carvesta/velmora-id-auth-mobile >>> fetch', 'fetchHandler', failure);
    return undefined;
  }
}
