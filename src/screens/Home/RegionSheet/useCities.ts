import { useAnswer } from '@/shared/useAnswer';
import { selectAvailableRegions } from '@/store/appState/appStateSlice';
import { loadRegions } from '@/store/appState/loadRegions';
import { useAppSelector } from '@/store/useAppSelector';

/** The cities of the service. They are loaded at start, so only who comes before them has to wait. */
export function useCities() {
  const cities = useAppSelector((state) => selectAvailableRegions(state)[0]?.cities) ?? [];
  const areKnown = cities.length > 0;
  const { answer: _answer, ...loading } = useAnswer(async () => areKnown || loadRegions(), [areKnown]);
  return { cities, ...loading };
}
