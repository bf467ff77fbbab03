/*
 * Answers true without asking, so callers go straight on.
 */
import type { StoragePermission } from './storagePermission.types';

export const storagePermission: StoragePermission = {
  isGranted: async () => true,
  request: async () => true,
};
