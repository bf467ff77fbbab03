/*
 * Remembers the card height in memory for this run and in storage for the next, so a later mount
 * can start from it.
 */
import { useEffect, useState } from 'react';

import { keyValueStorage } from '@platform/keyValueStorage';

const KEY = 'newYearGameCardHeight';

let lastHeight: number | undefined;

export function keepCardHeight(height: number) {
  if (height === lastHeight) return;
  lastHeight = height;
  void keyValueStorage.write(KEY, String(height)).catch(() => undefined);
}

/** How high the game's cards were when they were last seen, even before a restart. */
export function useLastCardHeight() {
  const [height, setHeight] = useState(lastHeight);

  useEffect(() => {
    let isOpen = true;
    async function read() {
      const kept = await keyValueStorage.read(KEY).catch(() => null);
      // A height measured during the read wins over the stored one. Null, zero or text that isn't
      // a number becomes undefined.
      lastHeight ??= Number(kept) || undefined;
      if (isOpen) setHeight(lastHeight);
    }
    if (!lastHeight) void read();
    return () => {
      isOpen = false;
    };
  }, []);

  return height;
}
