import type { FetchOutcome } from '@packages/request';

/** The locale key of what kept a request from succeeding. */
export type Problem = 'check_connection' | 'error_code' | 'something_went_wrong';

const TIMED_OUT = 408;

/** `refusal` says what it means when the service itself objects. */
export function getProblem(outcome: FetchOutcome, refusal: Problem): Problem {
  const { statusCode = TIMED_OUT } = outcome ?? {};
  if (statusCode === TIMED_OUT) return 'check_connection';
  return statusCode < 500 ? refusal : 'something_went_wrong';
}
