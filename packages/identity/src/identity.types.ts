import type { FetchAPIData, RequestParams } from '@packages/request';

/** What every call to the identity service may say besides its own fields. */
export type IdentityOptions = RequestParams & { token?: string; fcmToken?: string };

export type FetchHandlerOptions = IdentityOptions & { fetchAPIData: FetchAPIData };

export type AuthCodeResponse = {
  /** Seconds until another code may be asked for. */
  codeTtl: number;
  isFakeClient?: boolean;
  /** The customer may read the application's log. */
  allowDev?: boolean;
};
