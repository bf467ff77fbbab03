import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getRegions } from '@/api/regions';

import { store } from '../store';
import { setAvailableRegions } from './appStateSlice';

/**
 * Loads the service's cities. When none came, the known ones stay. They are the same for everybody, so this is no
 * asynchronous action, whose answer would be dropped after a sign-out.
 */
export async function loadRegions() {
  const answer = await getRegions();
  if (isGoodAnswer(answer) && Array.isArray(answer.ref)) store.dispatch(setAvailableRegions(answer.ref));
}
