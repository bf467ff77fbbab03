import type { Account } from '../world/Account.ts';
import type { Language } from '../world/texts.ts';
import type { World } from '../world/World.ts';

/** Where the calls lie that wrap their answers, among others. */
export const API_ROOT = 'api/pmobile/';

export type CallRequest<Params = unknown> = {
  world: World;
  /** Whose token came with the call. A guest has an account of no consequence. */
  account: Account;
  /** The fields that were sent, those of the path and the query among them. */
  params: Params;
  lang: Language;
  city: string;
  /** What the addresses in the answer begin with. */
  origin: string;
  token: string;
};

/**
 * The calls of a group, by name. A name alone is called through api/pmobile/, its answer is wrapped in
 * `result`; a name with an HTTP method in front is a plain address, and the answer is the whole body.
 */
export type Calls = Record<string, (request: CallRequest<never>) => unknown>;

/** For an action that has nothing to tell: an empty answer would read as none. */
export const done = { status: 'ok' };

/** The same from the addresses that answer with 201. */
export const created = () => Response.json(done, { status: 201 });
