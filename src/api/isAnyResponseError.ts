import type { FetchApiFailure, RefusalRecord } from './answers';
import { isFetchError } from './isFetchError';
import { isFetchRestricted } from './isFetchRestricted';
import { isResponseErrorCode } from './isResponseErrorCode';

/** True for every failure and refusal, but not for an answer that never came: see `isGoodAnswer`. */
export const isAnyResponseError = (value: unknown): value is FetchApiFailure | RefusalRecord =>
  isResponseErrorCode(value) || isFetchError(value) || isFetchRestricted(value);
