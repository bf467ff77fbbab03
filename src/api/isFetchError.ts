/*
 * Picks out the failures of status "error" that carry the `isFetchApiError` mark; null and
 * undefined give false.
 */
import type { FetchApiFailure } from './answers';

type FetchError = Extract<FetchApiFailure, { status: 'error' }>;

export function isFetchError(value: unknown): value is FetchError {
  const failure = value as FetchError | null | undefined;
  return Boolean(failure?.isFetchApiError) && failure?.status === 'error';
}
