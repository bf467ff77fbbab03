import type { SecureStorage } from './secureStorage.types';

const PREFIX = 'secure.';

/** A browser has no keychain: secrets live as long as the tab. */
export const secureStorage: SecureStorage = {
  read: async (key) => sessionStorage.getItem(PREFIX + key),
  write: async (key, value) => sessionStorage.setItem(PREFIX + key, value),
  remove: async (key) => sessionStorage.removeItem(PREFIX + key),
};
