import type { GetLocale } from '@packages/localisation';
import { network } from '@platform/network';
import { toast } from '@platform/toast';

import { PROBLEMS } from './PROBLEMS';

/** For a press that came to nothing, for want of a network or otherwise. `useAction` says so by itself. */
export async function tellFailure(getLocale: GetLocale) {
  const problem = (await network.isConnected()) ? 'failed' : 'offline';
  toast.show(getLocale(PROBLEMS[problem]));
}
