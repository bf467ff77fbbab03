import { HTTP_REQUEST_TYPES } from '@packages/request';

import { fetchHandler } from './fetchHandler';
import type { IdentityOptions } from './identity.types';

const POST = HTTP_REQUEST_TYPES.POST;

/** Exchanges a refresh token, which works once, for a new pair. */
export const refreshUserToken = (refreshToken: string, options: IdentityOptions) =>
  fetchHandler({
    ...options,
    fetchAPIData: { endpoint: 'auth/refresh', method: POST, params: { refreshToken } },
  });

/** Signs the device out on the server. */
export const userLogout = (options: IdentityOptions) =>
  fetchHandler({ ...options, fetchAPIData: { endpoint: 'auth/logout', method: POST, params: {} } });
