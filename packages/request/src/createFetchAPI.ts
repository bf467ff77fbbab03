import { network } from '@platform/network';

import { fetchAPI as send } from './fetchAPI';
import type { AuthTokens, FetchAPIData, FetchAPIOptions, FetchOutcome, RequestParams } from './request.types';
import { CODE_OFFLINE_ERROR } from './requestErrors';
import { isWaitingAllowed } from './withoutWaiting';

const CONNECTION_POLL = 1000;
const EXPIRY_MARGIN = 60_000;

export type FetchAPIInputs = {
  requestParams: RequestParams;
  getAuth: () => Partial<AuthTokens>;
  /** Gets a new pair and keeps it. Without an access token in the result the request goes out without one. */
  updateToken: (refreshToken: string) => Promise<Partial<AuthTokens>>;
  /** The backend doesn't know the token with which a request came. */
  isTokenRefused?: (outcome: FetchOutcome) => boolean;
  /** Sees every outcome, with the token that the request carried, before the caller does. */
  interceptor?: (outcome: FetchOutcome, token: string | undefined) => FetchOutcome;
};

export type FetchAPIContextValue = ReturnType<typeof createFetchAPI>;

// Shared by all providers that one start may see: a refresh token works only once.
let pendingRefresh: Promise<Partial<AuthTokens>> | null = null;

/** The application's way to the backend: waits for the network and keeps the token fresh. */
export function createFetchAPI({
  requestParams,
  getAuth,
  updateToken,
  isTokenRefused,
  interceptor,
}: FetchAPIInputs) {
  const checkConnected = () => network.isConnected();

  function checkTokenValid(): boolean {
    const expiry = new Date(getAuth().expiresAt ?? NaN).getTime();
    return !(Date.now() >= expiry - EXPIRY_MARGIN); // an unknown expiry counts as valid
  }

  /**
   * The token to send now. Whoever finds it expired waits for the same refresh, as does who names the one that was
   * refused: where the phone's clock is slow, no token looks expired.
   */
  async function getToken(refused?: string): Promise<string | undefined> {
    const { accessToken, refreshToken } = getAuth();
    if (!accessToken || (accessToken !== refused && checkTokenValid())) return accessToken;

    pendingRefresh ??= updateToken(refreshToken ?? '').finally(() => {
      pendingRefresh = null;
    });
    return (await pendingRefresh).accessToken;
  }

  async function fetchAPI(
    fetchAPIData: FetchAPIData,
    extraParams: Partial<FetchAPIOptions> = {},
    waitForNetwork = true,
  ): Promise<FetchOutcome> {
    const { signal } = extraParams;
    while (!signal?.aborted && !(await checkConnected())) {
      if (!waitForNetwork || !isWaitingAllowed()) throw CODE_OFFLINE_ERROR;
      await new Promise((resolve) => setTimeout(resolve, CONNECTION_POLL));
    }
    if (signal?.aborted) return new Error('The request was cancelled before it was sent.');

    const sendWith = (token?: string) => send({ ...requestParams, ...extraParams, fetchAPIData, token });
    let token = await getToken();
    let outcome = await sendWith(token);
    const newToken = token && isTokenRefused?.(outcome) ? await getToken(token) : undefined;
    if (newToken) {
      token = newToken;
      outcome = await sendWith(token);
    }
    return interceptor ? interceptor(outcome, token) : outcome;
  }

  return { checkTokenValid, checkConnected, getToken, fetchAPI, requestParams };
}
