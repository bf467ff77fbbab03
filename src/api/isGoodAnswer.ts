import type { GoodAnswer } from './answers';
import { isAnyResponseError } from './isAnyResponseError';

/**
 * An answer came, it holds something, and that is no failure. Nothing else is a success: not a lost
 * connection, not a time-out, not a refusal. Fits what every call of this folder gives.
 */
export const isGoodAnswer = <Given>(answer: Given): answer is GoodAnswer<Given> =>
  answer !== undefined && answer !== null && !isAnyResponseError(answer) && !isFailureOfItsOwn(answer);

/** What the calls without unwrapping give: an exception, or the body of an error page. */
function isFailureOfItsOwn(answer: object): boolean {
  const { error, isError, statusCode } = answer as {
    error?: unknown;
    isError?: boolean;
    statusCode?: number;
  };
  return answer instanceof Error || Boolean(error) || Boolean(isError) || Number(statusCode) >= 400;
}
