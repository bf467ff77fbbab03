/*
 * Answers from the traits of `browserPhone`, read anew at each call.
 */
import type { Biometry } from './biometry.types';
import { browserPhone } from './browserPhone';

export const biometry: Biometry = {
  getKind: async () => browserPhone.traits.biometry?.kind ?? null,
  async authenticate() {
    // A phone without biometry rejects too.
    if (!browserPhone.traits.biometry?.succeeds) throw new Error('authentication_failed');
  },
};
