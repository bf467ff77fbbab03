import { fetch } from '@react-native-community/netinfo';

import type { Network } from './network.types';

export const network: Network = {
  isConnected: async () => (await fetch()).isConnected === true,
};
