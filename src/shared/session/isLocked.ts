import { NavigationService } from '@/navigation/NavigationService';

/** The first screen is still being chosen, or the PIN is asked for: nothing may open over that. */
export function isLocked() {
  const root = NavigationService.getState()?.routes[0]?.name;
  return !root || root === 'Init' || root === 'PinCodeScreen';
}
