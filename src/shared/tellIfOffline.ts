import type { GetLocale } from '@packages/localisation';
import { network } from '@platform/network';
import { toast } from '@platform/toast';

/** For a press that seems to do nothing: its request waits for the network. */
export async function tellIfOffline(getLocale: GetLocale) {
  if (!(await network.isConnected())) toast.show(getLocale('no_internet'));
}
