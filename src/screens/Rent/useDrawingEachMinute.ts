import { useEffect, useReducer } from 'react';

/** For what changes with the clock while the customer looks at it. */
export function useDrawingEachMinute() {
  const [, draw] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    const timer = setInterval(draw, 60_000);
    return () => clearInterval(timer);
  }, []);
}
