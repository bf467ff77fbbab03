import { _navigator } from '@/navigation/NavigationService';
import { getRootAppState } from '@/store/getRootAppState';

import { isLocked } from './isLocked';

const waiting = new Set<() => void>();

/**
 * For what opens a screen by itself, like a notification: it may not cover the PIN lock, so the task waits until the
 * customer is inside. The same function waits only once, and runs only for a customer who is signed in.
 */
export function whenUnlocked(task: () => void) {
  if (isLocked()) waiting.add(task);
  else runSignedIn(task);
}

function runSignedIn(task: () => void) {
  if (getRootAppState().auth.isAuthorized) task();
}

_navigator.addListener('state', () => {
  if (isLocked()) return;
  const tasks = [...waiting];
  waiting.clear();
  tasks.forEach(runSignedIn);
});
