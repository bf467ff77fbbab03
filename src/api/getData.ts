import type { FetchOutcome } from '@packages/request';

import { withoutNulls } from './normalise';

/** The body of an answer; nothing when no answer came. */
export const getData = (outcome: FetchOutcome | null): unknown =>
  outcome && 'data' in outcome ? withoutNulls(outcome.data) : undefined;
