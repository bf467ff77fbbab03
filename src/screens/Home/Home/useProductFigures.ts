/*
 * Loads the models of four tariffs side by side and turns each answer into a count and a price. A
 * run starts when `reloadNeeded` is up, waits for the screen's transition, and lowers the flag
 * when all four have ended. Cleanup makes a run stale, so its late answers change nothing.
 */
import { useContext, useEffect, useState } from 'react';

import { getModels } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { TARIFFS_IDS } from '@/base/tariffs';
import type { TariffId } from '@/base/tariffs';
import type { LoadingProblem } from '@/shared/useAnswer';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { network } from '@platform/network';

import { ProductItemContext } from '../products/ProductItemContext';
import { afterTransition } from './afterTransition';
import { summariseModels } from './summariseModels';
import type { ProductFigures } from './summariseModels';

/** After so many milliseconds without the numbers, the customer hears of it. Without a network they hear at once. */
const PATIENCE = 8000;

const tariffs = [TARIFFS_IDS.FREEDOM, TARIFFS_IDS.VOZODERED, TARIFFS_IDS.VAVOVA, TARIFFS_IDS.COUNTRY];

/**
 * The figures carry their city, so that those of another city can be told apart and dropped.
 */
type CityFigures = { city: string | null; figures: Partial<Record<TariffId, ProductFigures>> };

/** Free cars and prices of the tariffs in the customer's city, loaded whenever the cards' place asks for it. */
export function useProductFigures() {
  const { reloadNeeded, setReloadNeeded } = useContext(ProductItemContext);
  const city = useAppSelector(selectUserCity);
  const [loaded, setLoaded] = useState<CityFigures>({ city, figures: {} });
  const [problem, setProblem] = useState<LoadingProblem>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!reloadNeeded) return;
    let isCurrent = true;

    async function loadTariff(id: TariffId) {
      const models = await getModels(id, city);
      if (!isCurrent || !isGoodAnswer(models)) return false;
      // Answers come one by one, so each is merged into the latest state. After a change of city
      // the spread of `false` adds nothing, and the old city's figures fall away.
      setLoaded((before) => ({
        city,
        figures: { ...(before.city === city && before.figures), [id]: summariseModels(models) },
      }));
      return true;
    }
    async function noticeOffline() {
      const isConnected = await network.isConnected();
      if (isCurrent && !isConnected) setProblem('offline');
    }
    async function load() {
      void noticeOffline();
      const arrived = await Promise.all(tariffs.map(loadTariff));
      if (!isCurrent) return;
      // One miss is enough: [true, false, true, true] gives 'failed', while the three good cards
      // keep their new figures.
      setProblem(arrived.includes(false) ? 'failed' : undefined);
      setReloadNeeded(false);
    }

    const stopWaiting = afterTransition(load);
    // Counts from the start of the effect, transition included, and leaves an 'offline' already
    // shown.
    const patience = setTimeout(() => setProblem((before) => before ?? 'failed'), PATIENCE);
    return () => {
      isCurrent = false;
      stopWaiting();
      clearTimeout(patience);
    };
  }, [reloadNeeded, setReloadNeeded, city, attempt]);

  // A new `attempt` restarts the effect even if the flag is still up, as when patience ran out
  // before the answers.
  function retry() {
    setProblem(undefined);
    setAttempt(attempt + 1);
    setReloadNeeded(true);
  }

  // Another city's numbers would be wrong here.
  return { figures: loaded.city === city ? loaded.figures : {}, problem, retry };
}
