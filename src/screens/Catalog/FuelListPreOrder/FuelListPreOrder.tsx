import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { getModelEngines } from '@/api/catalog';
import type { CatalogEngine } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { setOrderEngine } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

import { getPreorderOffers } from '../getPreorderOffers';
import { ModelConfigurationCard } from '../ModelConfigurationCard';
import { TrimPage } from '../TrimPage';

/** The trims of the chosen model that can be pre-ordered. */
export function FuelListPreOrder({ navigation }: ScreenProps<'FuelListPreOrder'>) {
  const store = useStore<RootState>();
  const model = useKept(useAppSelector(({ order }) => order.model));
  const { answer: trims, ...loading } = useAnswer(() => getTrims(store.getState()), [store]);

  // Whoever comes back chooses anew. Stable, or it would run again and again.
  useFocusEffect(useCallback(() => void store.dispatch(setOrderEngine(null)), [store]));

  function choose(trim: CatalogEngine) {
    store.dispatch(setOrderEngine(trim));
    navigation.navigate('ColorListPreOrder');
  }

  return (
    <TrimPage
      model={model}
      trims={trims}
      loading={loading}
      renderTrim={(trim) => (
        <ModelConfigurationCard
          key={trim.engine_id}
          configuration={trim}
          onCardPress={() => choose(trim)}
          onMoreInfoButtonPress={() =>
            navigation.navigate('OpenLink', { title: trim.engine, url: trim.additionalInfoLink! })
          }
        />
      )}
    />
  );
}

async function getTrims({ order, profile }: RootState) {
  if (!order.model || !order.typeOrder) return [];
  const trims = await getModelEngines(order.model, order.typeOrder, profile.userCity ?? undefined);
  return isGoodAnswer(trims)
    ? getPreorderOffers(trims).filter((trim) => trim.availability_preorder !== 0)
    : trims;
}
