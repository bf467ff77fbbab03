import { useReducer } from 'react';

import { useOnReturn } from '@/shared/useOnReturn';

/** Draws a calendar anew when the customer comes back to it, or when asked to: days and hours pass while it is open. */
export function useLookAtClock(): () => void {
  const [, lookAtClock] = useReducer((count: number) => count + 1, 0);
  useOnReturn(lookAtClock);
  return lookAtClock;
}
