import { useEffect, useState } from 'react';

/** True once something has been awaited for a moment. Most answers come so soon that a spinner would only flash. */
export function useIsLate(isAwaited: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isAwaited]);
  return isLate;
}
