import { netRouterAuth, VCTAuthGetAuthCode, VCTAuthUserLogin } from '@packages/identity';
import { getAPIHost, PROJECT_ID } from '@packages/request';
import type { AuthTokens } from '@packages/request';
import { createFetchAPI } from '@packages/request/createFetchAPI';
import { publishFetchAPI } from '@packages/request/fetchAPIRef';

import { createApi } from '../../../backend/api.ts';
import { createWorld } from '../../../backend/world/World.ts';
import { isGoodAnswer } from '../isGoodAnswer';
import { refreshUserTokenLocal } from '../refreshUserTokenLocal';

const standIn = createApi(createWorld(() => Date.now()));

/**
 * Signs a customer of the stand-in backend in, as the application does. From then on every call of
 * `src/api` goes there in their name. The stand-in's README tells what each phone number meets.
 */
export async function signIn(phone: string) {
  globalThis.fetch = async (address, request) => standIn.request(address as string, request);

  const identity = { projectId: PROJECT_ID.VELMORA_CARVESTA };
  await VCTAuthGetAuthCode(phone, identity);
  const tokens = await netRouterAuth<AuthTokens>(await VCTAuthUserLogin(phone, '1234', identity));
  if (!isGoodAnswer(tokens)) throw new Error(`${phone} cannot sign in.`);

  const auth = { ...tokens } as AuthTokens;
  publishFetchAPI(
    createFetchAPI({
      requestParams: { ...identity, lang: 'ru', city: 'moscow' },
      getAuth: () => auth,
      updateToken: async (refreshToken) => Object.assign(auth, await refreshUserTokenLocal(refreshToken)),
    }),
  );
  return {
    /** The present token pair. */
    auth,
    /** Sends a command to the stand-in's control address. */
    control: (command: object) =>
      fetch(`${getAPIHost()}control`, { method: 'POST', body: JSON.stringify({ phone, ...command }) }),
  };
}
