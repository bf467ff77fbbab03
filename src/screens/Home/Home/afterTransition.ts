import { afterInteractions } from '@platform/afterInteractions';

import { isFirstScreen } from './isFirstScreen';

/** Milliseconds that a screen takes to come in. */
const TRANSITION_TIME = 350;

/** Runs work that would make the screen jerk while it comes in. The returned function cancels it. */
export function afterTransition(task: () => void) {
  if (!isFirstScreen()) return afterInteractions(task, TRANSITION_TIME);
  task();
  return () => undefined;
}
