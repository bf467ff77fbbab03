import { useEffect, useState } from 'react';

import { selectAvailableRegions } from '@/store/appState/appStateSlice';
import { loadRegions } from '@/store/appState/loadRegions';
import { useAppSelector } from '@/store/useAppSelector';

/** Milliseconds that the list, which is loaded at start, may take before the customer can ask for it again. */
const PATIENCE = 4000;

/** The cities of the service. */
export function useCities() {
  const cities = useAppSelector((state) => selectAvailableRegions(state)[0]?.cities) ?? [];
  const [attempt, setAttempt] = useState(1);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);

  async function retry() {
    setIsLate(false);
    setAttempt(attempt + 1);
    await loadRegions();
    setIsLate(true);
  }

  return { cities, isLate, retry };
}
