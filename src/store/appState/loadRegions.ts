import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getRegions } from '@/api/regions';
import type { Region } from '@/base/regions';

import { store } from '../store';
import { setAvailableRegions } from './appStateSlice';

let pending: Promise<Region[] | undefined> | undefined;

/**
 * Loads the service's cities, and gives them too. When none came, the known ones stay. Whoever asks meanwhile gets the
 * same answer. The cities are the same for everybody, so this is no asynchronous action, whose answer would be dropped
 * after a sign-out.
 */
export function loadRegions() {
  pending ??= load().finally(() => {
    pending = undefined;
  });
  return pending;
}

async function load() {
  const answer = await getRegions();
  if (!isGoodAnswer(answer) || !Array.isArray(answer.ref)) return undefined;
  store.dispatch(setAvailableRegions(answer.ref));
  return answer.ref.length ? answer.ref : undefined;
}
