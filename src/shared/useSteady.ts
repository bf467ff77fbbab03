import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, useSyncExternalStore } from 'react';

import { foreground } from '@platform/foreground';

/** Milliseconds after which a customer who has come to a screen may be about to press something. */
const ARRIVAL = 1000;

/**
 * For a list that may grow late and would push away what one presses: those of its `items` that were there when the
 * customer came. New ones wait for their next visit, be it to the screen or to the application; what has gone, goes at
 * once.
 */
export function useSteady<Item>(items: Item[], getKey: (item: Item) => string | number = String): Item[] {
  const keys = items.map(getKey);
  const [known, setKnown] = useState(keys);
  const [heldFrom, setHeldFrom] = useState(Infinity);

  useFocusEffect(
    useCallback(() => {
      const arrive = () => setHeldFrom(performance.now() + ARRIVAL);
      arrive();
      const stopListening = foreground.onChange((state) => state === 'active' && arrive());
      return () => {
        stopListening();
        setHeldFrom(Infinity); // what is new takes its place unseen
      };
    }, []),
  );

  // The clock is read at each drawing: on a slow phone a timer would be late, and let in what comes too late.
  const isHeld = useSyncExternalStore(noNews, () => performance.now() >= heldFrom);
  if (!isHeld && keys.join() !== known.join()) setKnown(keys);
  return items.filter((_item, place) => known.includes(keys[place]));
}

/** A clock tells nobody that it goes on. */
const noNews = () => () => undefined;
