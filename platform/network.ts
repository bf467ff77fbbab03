import { fetch, refresh } from '@react-native-community/netinfo';

import type { Network } from './network.types';

const STEP = 100;

export const network: Network = {
  async isConnected() {
    let state = await fetch();
    // A phone that has just started the application looks for its network, which is "unknown" until then.
    for (let waited = 0; state.type === 'unknown' && waited < 1000; waited += STEP) {
      await new Promise((resolve) => setTimeout(resolve, STEP));
      state = await refresh();
    }
    return state.type === 'unknown' || state.isConnected === true;
  },
};
