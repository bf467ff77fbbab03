/*
 * Connected only while the browser and the `isOnline` trait of `browserPhone` both say so.
 */
import { browserPhone } from './browserPhone';
import type { Network } from './network.types';

export const network: Network = {
  isConnected: async () => navigator.onLine && browserPhone.traits.isOnline,
};
