/*
 * Sorts a refusal by its message into a user status, which `complete` in `fetchApi` checks before
 * it unwraps an answer.
 */
import type { BackendError } from './answers';
import { CARVESTA_USER_STATUSES } from './CARVESTA_USER_STATUSES';

const STATUSES = new Map<unknown, 0 | 42>([
  ['user_blocked', CARVESTA_USER_STATUSES.BLOCKED],
  ['access_denied', CARVESTA_USER_STATUSES.USER_NOT_FOUND],
  ['User not found!', CARVESTA_USER_STATUSES.USER_NOT_FOUND],
]);

const isRefusal = (code: unknown) => code === 400 || code === 401;

/** The status of a customer whom the backend turns away, or false. */
export function checkUserIsRestricted(data: unknown, statusCode?: number): 0 | 42 | false {
  const error = (data as { error?: BackendError } | null | undefined)?.error;
  if (!isRefusal(error?.code) && !isRefusal(statusCode)) return false;
  // `??` keeps the 0 of a blocked customer, which `||` would turn into false.
  return STATUSES.get(error?.message) ?? false;
}
