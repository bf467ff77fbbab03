import { NavigationService } from '@/navigation/NavigationService';

const LOCKED_ROOTS = ['Init', 'PinCodeScreen', 'AuthError'];

/** The first screen has not been found yet, or the PIN is asked for: nothing may open over that. */
export function isLocked() {
  const root = NavigationService.getState()?.routes[0]?.name;
  return !root || LOCKED_ROOTS.includes(root);
}
