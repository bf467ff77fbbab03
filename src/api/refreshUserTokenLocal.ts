import { netRouterAuth } from '@packages/identity/netRouterAuth';
import type { FetchResponseError } from '@packages/identity/responseError';
import { refreshUserToken } from '@packages/identity/tokenCalls';
import { PROJECT_ID } from '@packages/request';
import type { AuthTokens } from '@packages/request';

let pendingRefresh: Promise<AuthTokens | FetchResponseError | undefined> | null = null;

/**
 * Gets a new token pair, which the caller keeps. A refresh token works only once, so whoever asks while a
 * call is under way gets its result. Nothing comes back when the customer has just been signed out, or when the answer
 * is not wanted any more: a refusal would sign out whoever is there by then.
 */
export function refreshUserTokenLocal(refreshToken: string, isWanted = () => true) {
  pendingRefresh ??= refreshUserToken(refreshToken, { projectId: PROJECT_ID.VELMORA_CARVESTA })
    .then((answer) => (isWanted() ? netRouterAuth<AuthTokens>(answer) : undefined))
    .finally(() => {
      pendingRefresh = null;
    });
  return pendingRefresh;
}
