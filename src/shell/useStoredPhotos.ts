import { useEffect } from 'react';

import { afterInteractions } from '@platform/afterInteractions';

/** Long enough for the first screen to have come to rest. */
const DELAY = 3000;

/**
 * Deletes the photos of documents that nobody needs any more, also those of a customer who signs out before any screen
 * with photos was open: at the PIN lock, for one.
 */
export function useStoredPhotos() {
  useEffect(
    () =>
      afterInteractions(async () => {
        const { followStoredPhotos } = await import('@/screens/KYC/photoFiles');
        void followStoredPhotos();
      }, DELAY),
    [],
  );
}
