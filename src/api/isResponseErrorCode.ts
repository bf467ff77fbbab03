import type { RefusalRecord } from './answers';

/** A refusal inside an answer: a record with a `code`. */
export const isResponseErrorCode = (value: unknown): value is RefusalRecord =>
  typeof value === 'object' &&
  value !== null &&
  Object.hasOwn(value, 'code') &&
  Boolean((value as RefusalRecord).code);
