import { isFetchError } from './isFetchError';
import { isResponseErrorCode } from './isResponseErrorCode';

/** Why the backend said no. Some calls tell more than these two. */
export type Refusal = { code?: number | string; message?: unknown };

/** The backend's own no; nothing when no answer came, so that nobody takes a lost connection for a refusal. */
export function getRefusal(answer: unknown): Refusal | undefined {
  if (isResponseErrorCode(answer)) return answer;
  const error = isFetchError(answer) ? answer.error : undefined;
  return isResponseErrorCode(error) ? error : undefined;
}

/** The service itself has said no. A breakdown, or a sign-in that has run out, says nothing about what was asked for. */
export const isFinalRefusal = (refusal: Refusal | undefined): boolean =>
  refusal !== undefined && Number(refusal.code) < 500 && Number(refusal.code) !== 401;
