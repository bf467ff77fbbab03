import type { BACKEND_SERVICES } from './BACKEND_SERVICES';
import type { HTTP_REQUEST_TYPES } from './HTTP_REQUEST_TYPES';
import type { FETCH_API_CONNECTION_REFUSED_ERROR } from './requestErrors';

/** One request as callers describe it. */
export type FetchAPIData = {
  /** The path after the service's prefix. */
  endpoint: string;
  /** POST when left out. */
  method?: keyof typeof HTTP_REQUEST_TYPES;
  /** What the body holds: a record, or a ready body with `isJsonStringify` false. */
  params?: unknown;
  /** The project's own service when left out. */
  backendService?: (typeof BACKEND_SERVICES)[keyof typeof BACKEND_SERVICES];
  /** The log tells neither what was asked nor what came: secrets stand there that no field's name gives away. */
  isPrivate?: boolean;
};

/** What the application says with every request. */
export type RequestParams = {
  /** A `PROJECT_ID` value. */
  projectId: string;
  appVersion?: string;
  lang?: string;
  city?: string | null;
};

export type FetchAPIOptions = RequestParams & {
  fetchAPIData: FetchAPIData;
  token?: string;
  isCarControl?: boolean;
  /** The whole address; nothing is added to it. */
  customAPIHost?: string;
  customHeaders?: Record<string, string>;
  customBody?: BodyInit;
  /** In milliseconds; 20 seconds when left out. */
  timeout?: number;
  signal?: AbortSignal;
  isJsonStringify?: boolean;
};

/** An answer with a JSON body, whatever its status says. */
export type FetchAPIResponse<Data = unknown> = { statusCode: number; data: Data };

/**
 * What became of a request: an answer, an empty answer, a time-out or the failure itself. A failure has a
 * status when the service answered without a JSON body.
 */
export type FetchOutcome<Data = unknown> =
  | FetchAPIResponse<Data>
  | undefined
  | typeof FETCH_API_CONNECTION_REFUSED_ERROR
  | (Error & { statusCode?: number });

export type AuthTokens = {
  accessToken: string;
  refreshToken: string;
  /** Whatever `new Date` reads; unknown when the server gave none. */
  expiresAt?: string | number;
};
