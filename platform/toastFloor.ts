import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { createSignal } from './createSignal';

/** The heights that toasts keep clear of, that of the newest screen last. */
const floors: { height: number }[] = [];
const changed = createSignal();

export const toastFloor = {
  getHeight: () => floors.at(-1)?.height ?? 0,
  subscribe: changed.listen,
};

/**
 * Toasts stand above what gets this as its `onLayout`: the buttons at the lower edge of the window, or `distance` points
 * above it.
 */
export function useToastFloor(distance = 0) {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!height) return;
    const floor = { height: height + distance };
    floors.push(floor);
    changed.send();
    return () => {
      floors.splice(floors.indexOf(floor), 1);
      changed.send();
    };
  }, [height, distance]);

  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}
