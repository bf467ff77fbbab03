/*
 * Answers each signal with nothing, so callers need not check the platform.
 */
import type { Haptics } from './haptics.types';

const nothing = () => undefined;

export const haptics: Haptics = {
  lightImpact: nothing,
  success: nothing,
  warning: nothing,
  error: nothing,
  vibrate: nothing,
};
