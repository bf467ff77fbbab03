import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { foreground } from '@platform/foreground';

/** Milliseconds after which a customer who has come to a screen may be about to press something. */
const ARRIVAL = 1000;

/**
 * For what may come late and would push away what one presses: `value` as it was when the customer came. What changes
 * later waits for their next visit, be it to the screen or to the application.
 */
export function useSteady<Value>(value: Value): Value {
  const [shown, setShown] = useState(value);
  const [isHeld, setIsHeld] = useState(false);

  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout>;
      function arrive() {
        clearTimeout(timer);
        setIsHeld(false);
        timer = setTimeout(() => setIsHeld(true), ARRIVAL);
      }
      arrive();
      const stopListening = foreground.onChange((state) => state === 'active' && arrive());
      return () => {
        stopListening();
        clearTimeout(timer);
        setIsHeld(false); // what is new takes its place unseen
      };
    }, []),
  );

  if (isHeld || Object.is(value, shown)) return shown;
  setShown(value);
  return value;
}
