import { afterInteractions } from '@platform/afterInteractions';

import { isFirstScreen } from './isFirstScreen';

/** Milliseconds that a screen takes to come in. The first one of a start is simply there. */
const TRANSITION_TIME = 350;

/** Runs work that would make the screen come later, or jerk while it comes in. The returned function cancels it. */
export const afterTransition = (task: () => void) =>
  afterInteractions(task, isFirstScreen() ? 0 : TRANSITION_TIME);
