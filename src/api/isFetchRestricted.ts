/*
 * Picks out the failures of status "restricted"; the `isFetchApiError` mark alone is not enough,
 * as "error" failures carry it too.
 */
import type { FetchApiFailure } from './answers';

type FetchRestricted = Extract<FetchApiFailure, { status: 'restricted' }>;

export function isFetchRestricted(value: unknown): value is FetchRestricted {
  const failure = value as FetchRestricted | null | undefined;
  return Boolean(failure?.isFetchApiError) && failure?.status === 'restricted';
}
