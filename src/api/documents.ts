import type { BilingualText } from '@/base/BilingualText';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import { BACKEND_SERVICES, getAPIHost, HTTP_REQUEST_TYPES } from '@packages/request';

import { fetchApi, sendApi } from './fetchApi';
import { fetchApiGet } from './fetchApiGet';
import { fetchApiList } from './fetchApiList';
import { getAccessToken } from './getAccessToken';
import { toQuery } from './urlParts';
import type { VehicleId } from './VehicleId';

export const DocumentModalTypesEnum = {
  EXPIRED_PASSPORT: 'EXPIRED_PASSPORT',
  EXPIRED_DLICENSE: 'EXPIRED_DLICENSE',
  UPLOAD_DUPLICATE_DLICENSE: 'UPLOAD_DUPLICATE_DLICENSE',
  UPLOAD_DUPLICATE_PASSPORT: 'UPLOAD_DUPLICATE_PASSPORT',
} as const;

/** A document of the customer has expired or was uploaded twice. */
export type UserDocumentNotice = {
  type: keyof typeof DocumentModalTypesEnum;
  data?: { title?: BilingualText; body?: BilingualText };
};

export const getUsersDocsExpirationOrDuplicates = () =>
  fetchApiList<UserDocumentNotice>({
    endpoint: 'users/docs/expiration-or-duplicates',
    method: HTTP_REQUEST_TYPES.GET,
    backendService: BACKEND_SERVICES.NEST_CARVESTA,
  });

/** The notice does not come again. */
export const setUsersDocsModalRead = (type: string) =>
  sendApi({
    endpoint: 'users/docs/modal-set-read',
    method: HTTP_REQUEST_TYPES.POST,
    params: { type },
    backendService: BACKEND_SERVICES.NEST_CARVESTA,
  });

/** A document that the server writes. Every text may be a locale key. */
export type ServerDocument = {
  _id?: string;
  enum?: string;
  title?: string;
  text?: string;
  additional?: { type: string; list?: { type: string; text?: string }[] }[];
};

/** The documents of a car's inspection need `token` and `vehicle_id` too. */
export const getDocument = (document: { enum: string; token?: string | null; vehicle_id?: VehicleId }) =>
  fetchApi<ServerDocument>({ method: 'document/getDocumentByEnum', ...document });

export type LeaseContractFields = {
  vehicle_id: VehicleId;
  /** "2026-03-10" */
  start_date: ClockTime;
  yearGift: boolean;
  /** The name of the chosen benefit. */
  yearBenefit?: string;
  type_order: string;
  /** The price type of the plan. */
  type?: string;
  addSummer?: 'TRUE';
};

// The pages of the server: each gives the address to show, or nothing.

export const getLeaseContractUrl = ({ vehicle_id, start_date, ...rest }: LeaseContractFields) =>
  getPageUrl('document', {
    enum: 'LEASE_CONTRACT',
    vehicle_id,
    language: 'ru',
    new: '1',
    start_date,
    ...rest,
  });

/** `start_date` "2026-03-10T12:00", `create_date` "2026-03-01", both in UTC; `period` in days. */
export const getCountryLeaseContractUrl = (fields: {
  vehicle_id: VehicleId;
  start_date: InstantText;
  create_date: InstantText;
  period: number;
}) => getPageUrl('document', { enum: 'LEASE_CONTRACT_COUNTRY', ...fields });

export const getAcceptanceActUrl = (vehicle_id: VehicleId) =>
  getPageUrl('document-view', { type: 'acceptanceAct', vehicle_id });

/** The terms of an extension: by `period` for a monthly rent, by `date_end` ("2026-03-10T10:00") for a daily one. */
export const getProlongationTermsUrl = (
  vehicle_id: VehicleId,
  extension: { period: number } | { date_end: ClockTime },
) => getPageUrl('prolongate-view', { vehicle_id, ...extension });

async function getPageUrl(page: string, fields: Parameters<typeof toQuery>[0]): Promise<string | undefined> {
  const token = await getAccessToken().catch(() => undefined);
  // The pages lead on to an address that no longer holds the token.
  return fetchApiGet<string>(page + toQuery({ token, ...fields }), 'url');
}

/** The subscription agreement of a car, to be opened as a page. */
export const getAgreementUrl = (token: string | null, vehicle_id: VehicleId) =>
  `${getAPIHost()}${BACKEND_SERVICES.CARVESTA}getpdf${toQuery({ token, vehicle_id })}`;

/** A document of a rent. Its `url` begins with a slash. */
export const getRentDocumentUrl = (url: string) => `${getAPIHost()}api/pmobile${url}`;
