import { useEffect, useState } from 'react';

import { getModels } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { TariffId } from '@/base/tariffs';
import { layoutAnimationConfigDefault } from '@/shared/layoutAnimations';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';
import { animateNextLayout } from '@platform/animateNextLayout';

/** What a Pelion costs a month in the customer's city. Absent while it loads. */
export function usePelionPrice(tariff: TariffId, fallbackPrice: number) {
  const city = useAppSelector(selectUserCity);
  const [price, setPrice] = useState<number>();

  useEffect(() => {
    let isWanted = true;
    async function load() {
      setPrice(undefined);
      const models = await getModels(tariff, city);
      if (!isWanted) return;
      const pelions = isGoodAnswer(models) ? models.filter(({ model_id }) => model_id === 'Pelion') : [];
      animateNextLayout(layoutAnimationConfigDefault);
      setPrice(pelions.length ? Math.min(...pelions.map(({ min_price }) => min_price)) : fallbackPrice);
    }
    const cancel = afterInteractions(load, 350); // the sheet is still rising
    return () => {
      isWanted = false;
      cancel();
    };
  }, [tariff, city, fallbackPrice]);

  return price;
}
