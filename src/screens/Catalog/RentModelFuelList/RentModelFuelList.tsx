import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { getModelEngines } from '@/api/catalog';
import type { CatalogEngine } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { ScreenProps } from '@/base/ScreenProps';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { setOrderEngine, setOrderPreorderInfoNotified } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleVertical } from '@packages/scaling';

import { getOffers } from '../getOffers';
import { ModelConfigurationCard } from '../ModelConfigurationCard';
import { PreOrderModal } from '../PreOrderModal';
import { TrimPage } from '../TrimPage';
import { useBonusMileage } from '../useBonusMileage';

/** The trims of the chosen model. */
export function RentModelFuelList({ navigation }: ScreenProps<'RentModelFuelList'>) {
  const store = useStore<RootState>();
  const model = useKept(useAppSelector(({ order }) => order.model));
  const bonus = useBonusMileage(useKept(useAppSelector(({ order }) => order.typeOrder)));
  const { answer: trims, ...loading } = useAnswer(() => getTrims(store.getState()), [store]);
  const [isPreorderAsked, setIsPreorderAsked] = useState(false);
  const closeQuestion = () => setIsPreorderAsked(false);

  // Whoever comes back chooses anew. Stable, or it would run again and again.
  useFocusEffect(useCallback(() => void store.dispatch(setOrderEngine(null)), [store]));

  function choose(trim: CatalogEngine) {
    APP_ANALYTIC_EVENTS.trim_chosen();
    store.dispatch(setOrderEngine(trim));
    if (trim.availability !== 0) navigation.navigate('RentModelColorList', { model: trim });
    else if (store.getState().order.preorderInfoNotified) navigation.navigate('RentModelColorList');
    else setIsPreorderAsked(true);
  }

  function acceptPreorder() {
    closeQuestion();
    store.dispatch(setOrderPreorderInfoNotified(true));
    navigation.navigate('RentModelColorList');
  }

  return (
    <>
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
      >
        {bonus && <BonusMileageLabel {...bonus} style={styles.bonus} />}
      </TrimPage>
      <PreOrderModal
        modalVisible={isPreorderAsked}
        modalClose={closeQuestion}
        onMainButtonPress={acceptPreorder}
        onTransparentButtonPress={closeQuestion}
      />
    </>
  );
}

async function getTrims({ order, profile }: RootState) {
  if (!order.model || !order.typeOrder) return [];
  const trims = await getModelEngines(order.model, order.typeOrder, profile.userCity ?? undefined);
  return isGoodAnswer(trims) ? getOffers(trims, order) : trims;
}

const styles = StyleSheet.create({ bonus: { marginBottom: scaleVertical(15) } });
