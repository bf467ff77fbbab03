import type { FetchOutcome } from '@packages/request';

/** The body of an answer; nothing when no answer came. */
export const getData = (outcome: FetchOutcome | null): unknown =>
  outcome && 'data' in outcome ? outcome.data : undefined;
