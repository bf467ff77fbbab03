/*
 * Signs a customer in by phone and code, renews the tokens and signs out. Signing in and renewing
 * both end in `issueTokens`, which enters a new pair into the maps of the `World`, where later
 * requests look up their sender. These are plain addresses, so a refusal shows as the HTTP status.
 */
import { randomUUID } from 'node:crypto';

import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { accountOf } from '../world/accountOf.ts';
import { isoText, SECOND } from '../world/dates.ts';
import { startDocumentCheck } from '../world/documentCheck.ts';
import type { World } from '../world/World.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/** The code that every number is told. */
const CODE = '1234';

function issueTokens(world: World, { phone, tokenLife }: Account) {
  const tokens = { accessToken: randomUUID(), refreshToken: randomUUID() };
  // `tokenLife` counts seconds and the clock milliseconds: a life of 60 ends one minute from now.
  // It applies to the access token; the refresh token is stored without an end.
  const expiresAt = world.now() + tokenLife * SECOND;
  world.accessTokens.set(tokens.accessToken, { phone, expiresAt });
  world.refreshTokens.set(tokens.refreshToken, phone);
  return { ...tokens, expiresAt: isoText(expiresAt) };
}

export const authCalls: Calls = {
  'POST auth': ({ world, params }: CallRequest<{ phone: string }>) => ({
    codeTtl: 60,
    allowDev: accountOf(world, params.phone).allowDev,
    isFakeClient: false,
  }),

  'POST auth/otp': ({ world, params }: CallRequest<{ phone: string; code: string }>) => {
    // Checked before the account is touched, so a wrong code starts no document check.
    if (params.code !== CODE) throw new Refusal(400, 'The code is wrong');
    const account = accountOf(world, params.phone);
    startDocumentCheck(world, account);
    return issueTokens(world, account);
  },

  'POST auth/refresh': ({ world, params }: CallRequest<{ refreshToken: string }>) => {
    const phone = world.refreshTokens.get(params.refreshToken);
    // Each token works once, so that two refreshes at a time show.
    world.refreshTokens.delete(params.refreshToken);
    // Can wait until after the deletion, which does nothing for an unknown token.
    if (!phone) throw new Refusal(401, 'The refresh token is unknown or used');
    return issueTokens(world, accountOf(world, phone));
  },

  'POST auth/logout': ({ world, token }) => {
    // A token that is unknown or already gone changes nothing and gets the same answer.
    world.accessTokens.delete(token);
    return done;
  },
};
