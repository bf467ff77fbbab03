import { useEffect, useState } from 'react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getRegions } from '@/api/regions';
import { selectAvailableRegions, setAvailableRegions } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** Milliseconds that the list, which is loaded at start, may take before the customer can ask for it again. */
const PATIENCE = 4000;

/** The cities of the service. */
export function useCities() {
  const cities = useAppSelector((state) => selectAvailableRegions(state)[0]?.cities) ?? [];
  const dispatch = useAppDispatch();
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  async function retry() {
    setIsLate(false);
    const answer = await getRegions();
    if (isGoodAnswer(answer) && answer.ref) dispatch(setAvailableRegions(answer.ref));
    setIsLate(true);
  }

  return { cities, isLate, retry };
}
