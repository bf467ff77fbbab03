import type { FetchAPIData } from '@packages/request';

import type { Answer } from './answers';
import { fetchApi } from './fetchApi';
import { isAnyResponseError } from './isAnyResponseError';
import { toList } from './normalise';
import type { RpcParamsEnvelope } from './sendRequest';

/** `fetchApi` for a list: an empty answer is an empty list, and anything that is no list is no answer. */
export async function fetchApiList<Item>(request: FetchAPIData | RpcParamsEnvelope): Promise<Answer<Item[]>> {
  const answer = await fetchApi<Item[]>(request);
  if (answer === null || Array.isArray(answer)) return toList<Item>(answer);
  return isAnyResponseError(answer) ? answer : undefined;
}
