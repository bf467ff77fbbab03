import type { CARVESTA_USER_STATUSES } from './CARVESTA_USER_STATUSES';

/** `error` of an answer. */
export type BackendError = { code?: number; message?: string };

/** What the request layer gives instead of an exception. */
export type FetchApiFailure =
  | { status: 'error'; error: unknown; isFetchApiError: true }
  | {
      status: 'restricted';
      userStatus: typeof CARVESTA_USER_STATUSES.BLOCKED | typeof CARVESTA_USER_STATUSES.USER_NOT_FOUND;
      isFetchApiError: true;
    };

/** A refusal that arrives as an ordinary answer. */
export type RefusalRecord = { code: number | string; message?: unknown };

/**
 * What a call completes with. `undefined`: no answer came, for want of a network, of time or of sense.
 * `null`: the answer came and is empty. Test it with `isGoodAnswer` before use.
 */
export type Answer<Content> = Content | FetchApiFailure | null | undefined;

/** What is left of an answer once `isGoodAnswer` has let it pass. */
export type GoodAnswer<Given> = Exclude<NonNullable<Given>, FetchApiFailure>;
