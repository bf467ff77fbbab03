import { useMemo } from 'react';
import type { ReactNode } from 'react';

import type { BackendError } from '@/api/answers';
import { checkUserIsRestricted } from '@/api/checkUserIsRestricted';
import { refreshUserTokenLocal } from '@/api/refreshUserTokenLocal';
import { logoutByService } from '@/session/logoutByService';
import { login } from '@/store/auth/authSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { selectUserCity } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { useAppSelector } from '@/store/useAppSelector';
import { isFetchResponseError } from '@packages/identity/responseError';
import { FetchAPIProvider, PROJECT_ID } from '@packages/request';
import type { AuthTokens, FetchOutcome } from '@packages/request';
import { device } from '@platform/device';

/** Joins the request package to the store: whose requests they are, and what becomes of the tokens. */
export function APIProvider({ children }: { children: ReactNode }) {
  const lang = useAppSelector(({ locale }) => locale.lang) || 'en';
  const city = useAppSelector(selectUserCity) || 'moscow';
  // The provider makes a new fetch function for new parameters.
  const requestParams = useMemo(
    () => ({ projectId: PROJECT_ID.VELMORA_CARVESTA, appVersion: device.appVersion, lang, city }),
    [lang, city],
  );
  return (
    <FetchAPIProvider
      requestParams={requestParams}
      getAuth={getAuth}
      updateToken={updateToken}
      isTokenRefused={isTokenRefused}
      interceptor={signOutWithoutToken}
    >
      {children}
    </FetchAPIProvider>
  );
}

function getAuth(): Partial<AuthTokens> {
  const { token, refreshToken, expiresAt } = getRootAppState().auth;
  return {
    accessToken: token ?? undefined,
    refreshToken: refreshToken ?? undefined,
    expiresAt: expiresAt ?? undefined,
  };
}

async function updateToken(refreshToken: string): Promise<Partial<AuthTokens>> {
  const isWanted = () => (getRootAppState().auth.refreshToken ?? '') === refreshToken;
  const tokens = await refreshUserTokenLocal(refreshToken, isWanted);
  // The customer has been signed out meanwhile. Nothing that they asked for goes out in the name of the next one.
  if (!isWanted()) return {};
  if (tokens && (isFetchResponseError(tokens) || !tokens.accessToken)) throw tokens;
  if (tokens) store.dispatch(login(tokens));
  return getAuth();
}

function getError(outcome: FetchOutcome) {
  const { error } = (outcome && 'data' in outcome ? outcome.data : {}) as { error?: BackendError };
  return error;
}

/** Each part of the service has its own words for it. A 401 may also turn the customer away, token or not. */
function isTokenRefused(outcome: FetchOutcome): boolean {
  const error = getError(outcome);
  const isRefused = outcome?.statusCode === 401 || error?.code === 401;
  return isRefused && checkUserIsRestricted({ error }, 401) === false;
}

/** Signs the customer out when the backend no longer knows the token with which they are signed in. */
function signOutWithoutToken(outcome: FetchOutcome, token: string | undefined): FetchOutcome {
  if (!outcome) throw new Error('The answer is empty.');
  const isLost = getError(outcome)?.message === 'Access denied! Token not found!';
  if (isLost && token && token === getRootAppState().auth.token) logoutByService();
  return outcome;
}
