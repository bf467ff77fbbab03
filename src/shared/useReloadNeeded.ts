import { useCallback, useState } from 'react';

/**
 * Counts the requests to load a screen's data. The screen loads in an effect whenever `reloadNeeded` changes to
 * something else than 0.
 */
export function useReloadNeeded(initial = true) {
  const [reloadNeeded, setRequests] = useState(initial ? 1 : 0);
  // Stable, so that effects and focus listeners can depend on them.
  const setReloadNeeded = useCallback(() => setRequests((requests) => requests + 1), []);
  const setReloadNotNeeded = useCallback(() => setRequests(0), []);
  return { reloadNeeded, setReloadNeeded, setReloadNotNeeded };
}
