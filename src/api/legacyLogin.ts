/*
 * Signs a customer in by phone number and SMS code, for two families of projects with different
 * endpoints. `getSMSCode` comes first and `login` second, and both choose the family by
 * `projectId`. The older family ties the two steps together with a `codeToken`, the newer one
 * sends a `guid` at login. Everything goes out through `send`, which gives the outcome of
 * `fetchAPI` without unwrapping it.
 */
import { fetchAPI, HTTP_REQUEST_TYPES, PROJECT_ID } from '@packages/request';
import type { FetchAPIData, FetchOutcome } from '@packages/request';

import { toPhoneNumber } from './toPhoneNumber';
import { toPathSegment, toQuery } from './urlParts';

// How the maker's applications signed in before the identity service. This one no longer does. The flag
// `_devAPI` has lost its meaning, but older callers still pass it.

const OLDER_PROJECTS: string[] = [PROJECT_ID.VELMORA_CARVESTA, PROJECT_ID.SOLVANE];
const NEWER_PROJECTS: string[] = [PROJECT_ID.ZENTRIK, PROJECT_ID.TIV];

const send = (projectId: string, fetchAPIData: FetchAPIData) => fetchAPI({ fetchAPIData, projectId });

export const parsePhoneNumberFromCarvesta = toPhoneNumber;

/**
 * Takes out white space only: "+7 900 12-3" becomes "+790012-3", with the plus and the dash kept.
 */
export const removePhoneNumberSpaces = (text: string) => text.replace(/\s/g, '');

/**
 * The phone is part of the path, and `vendor` goes into the query for ZENTRIK alone; for another
 * project it is dropped.
 */
export function generateEndpointForNewAPI(projectId: string, phone: string, vendor = ''): string {
  const path = `client/login/${toPathSegment(phone)}`;
  return projectId === PROJECT_ID.ZENTRIK ? path + toQuery({ vendor }) : path;
}

/**
 * The older form wants its fields one level deeper, under a second `params`; `loginNewAPI` sends
 * them directly.
 */
export const getSMSCodeCarvestaAPI = (phone: string, projectId: string, _devAPI?: boolean) =>
  send(projectId, {
    endpoint: 'client/numCheck',
    params: { params: { number: parsePhoneNumberFromCarvesta(phone) } },
  });

export const getSMSCodeNewAPI = (phone: string, projectId: string, _devAPI?: boolean, vendor?: string) =>
  send(projectId, {
    endpoint: generateEndpointForNewAPI(projectId, removePhoneNumberSpaces(phone), vendor),
    method: HTTP_REQUEST_TYPES.GET,
  });

/** Nothing is sent for a project that signs in another way. */
export async function getSMSCode(
  phone: string,
  projectId: string,
  _devAPI?: boolean,
  vendor?: string,
): Promise<FetchOutcome> {
  if (OLDER_PROJECTS.includes(projectId)) return getSMSCodeCarvestaAPI(phone, projectId);
  if (NEWER_PROJECTS.includes(projectId)) return getSMSCodeNewAPI(phone, projectId, _devAPI, vendor);
  return undefined;
}

export const loginCarvestaAPI = (
  phone: string,
  code: string,
  codeToken: string,
  projectId: string,
  _devAPI?: boolean,
) =>
  send(projectId, {
    endpoint: 'client/codeValidate',
    params: { params: { number: parsePhoneNumberFromCarvesta(phone), code, codeToken } },
  });

export const loginNewAPI = (
  phone: string,
  code: string,
  guid: string,
  projectId: string,
  _devAPI?: boolean,
) =>
  send(projectId, {
    endpoint: 'client/login',
    params: { code, phoneNumber: removePhoneNumberSpaces(phone), guid },
  });

export type LegacyLogin = {
  phoneNumber: string;
  code: string;
  projectId: string;
  /** Given by the older form when it sent the code. */
  codeToken?: string;
  guid?: string;
  devAPI?: boolean;
};

/**
 * A missing `codeToken` or `guid` goes out as an empty text. `devAPI` is accepted but not read,
 * and a project of neither family gives undefined without a request.
 */
export async function login({
  phoneNumber,
  code,
  projectId,
  codeToken = '',
  guid = '',
}: LegacyLogin): Promise<FetchOutcome> {
  if (OLDER_PROJECTS.includes(projectId)) return loginCarvestaAPI(phoneNumber, code, codeToken, projectId);
  if (NEWER_PROJECTS.includes(projectId)) return loginNewAPI(phoneNumber, code, guid, projectId);
  return undefined;
}
