import type { FetchAPIData } from '@packages/request';

import type { Answer } from './answers';
import { fetchApi } from './fetchApi';
import { isAnyResponseError } from './isAnyResponseError';
import { toList } from './normalise';
import type { RpcParamsEnvelope } from './sendRequest';

/**
 * `fetchApi` for a list: an empty answer is an empty list, and anything that is no list is no answer. Items that lack one
 * of the `needed` fields can't be shown and are left out; a list of nothing else is no answer either.
 */
export async function fetchApiList<Item>(
  request: FetchAPIData | RpcParamsEnvelope,
  ...needed: (keyof Item)[]
): Promise<Answer<Item[]>> {
  const answer = await fetchApi<Item[]>(request);
  if (answer !== null && !Array.isArray(answer)) return isAnyResponseError(answer) ? answer : undefined;
  const items = toList<Item>(answer);
  const whole = items.filter((item) => needed.every((name) => item[name] !== undefined));
  return whole.length || !items.length ? whole : undefined;
}
