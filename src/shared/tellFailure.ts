import type { GetLocale } from '@packages/localisation';
import { network } from '@platform/network';
import { toast } from '@platform/toast';

/** For a press that came to nothing, for want of a network or otherwise. `useAction` says so by itself. */
export async function tellFailure(getLocale: GetLocale) {
  const isOnline = await network.isConnected();
  toast.show(getLocale(isOnline ? 'something_went_wrong' : 'no_internet'));
}
