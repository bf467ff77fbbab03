import { NavigationService } from '@/navigation/NavigationService';
import { afterInteractions } from '@platform/afterInteractions';

/** Milliseconds that a screen takes to come in. */
const TRANSITION_TIME = 350;

/** The first screen of a start is simply there. */
export const isFirstScreen = () => !NavigationService.getPreviousRouteName();

/** Runs work that would make the screen jerk while it comes in. The returned function cancels it. */
export function afterTransition(task: () => void) {
  if (!isFirstScreen()) return afterInteractions(task, TRANSITION_TIME);
  task();
  return () => undefined;
}
