import { parsePhoneNumberWithError } from 'libphonenumber-js';

import { HTTP_REQUEST_TYPES } from '@packages/request';

import { fetchHandler } from './fetchHandler';
import type { IdentityOptions } from './identity.types';

const POST = HTTP_REQUEST_TYPES.POST;

/** "+79991234567" for a Russian number typed in any way. Fails when it is none. */
const toInternational = (phone: string): string => parsePhoneNumberWithError(phone, 'RU').number;

/** Has a code sent to the phone. */
export const getAuthCode = async (phone: string, options: IdentityOptions) =>
  fetchHandler({
    ...options,
    fetchAPIData: { endpoint: 'auth', method: POST, params: { phone: toInternational(phone) } },
  });

/** Exchanges the code for a token pair. */
export const userLogin = async (phone: string, code: string, options: IdentityOptions) =>
  fetchHandler({
    ...options,
    fetchAPIData: { endpoint: 'auth/otp', method: POST, params: { phone: toInternational(phone), code } },
  });

export const authGetAuthCode = (phone: string, projectId: string) => getAuthCode(phone, { projectId });

export const authUserLogin = (phone: string, code: string, projectId: string) =>
  userLogin(phone, code, { projectId });
