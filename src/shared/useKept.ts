import { useState } from 'react';

/**
 * The last value that was there. The button that leads home, and the step before, empty the order while the screen that
 * shows it still slides away.
 */
export function useKept<Value>(value: Value): Value {
  const [kept, setKept] = useState(value);
  const isThere = value !== null && value !== undefined;
  if (isThere && value !== kept) setKept(value);
  return isThere ? value : kept;
}
