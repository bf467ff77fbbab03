import { useEffect, useState } from 'react';

import { afterInteractions } from '@platform/afterInteractions';

/** False until what has just opened stands on the screen, and for `delay` more milliseconds while it comes in. */
export function useIsAtRest(delay = 0) {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => afterInteractions(() => setIsAtRest(true), delay), [delay]);
  return isAtRest;
}
