/*
 * Loads the trims of the ordered model, passes them through the caller's select and shows a card
 * for each. A pressed card puts its trim into the order and then calls onChosen. The model is
 * watched through a selector, while the request reads order and profile straight from the store at
 * the moment it runs.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';

import { getModelEngines } from '@/api/catalog';
import type { CatalogEngine } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { setOrderEngine } from '@/store/order/orderSlice';
import type { OrderState } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

import { ModelConfigurationCard } from './ModelConfigurationCard';
import { TrimPage } from './TrimPage';
import { useFreshChoice } from './useFreshChoice';

/**
 * Defined outside the component, so useFreshChoice gets the same array at each render.
 */
const noTrim = [setOrderEngine(null)];

type OrderedModelTrimsProps = {
  /** Leaves out what can't be had, and sorts the rest. A new function asks for the trims again. */
  select: (trims: CatalogEngine[], order: OrderState) => CatalogEngine[];
  /** Stands above the trims. */
  children?: ReactNode;
  /** The order holds the trim by then. */
  onChosen: (trim: CatalogEngine) => void;
};

/** The trims of the model that is being ordered. */
export function OrderedModelTrims({ select, children, onChosen }: OrderedModelTrimsProps) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const model = useKept(useAppSelector(({ order }) => order.model));
  // Only store and select are dependencies, so a new model or city in the store doesn't repeat the
  // request by itself. Callers should keep select stable between renders.
  const { answer: trims, ...loading } = useAnswer(async () => {
    const { order, profile } = store.getState();
    // Without a model or an order type nothing is requested, and the page gets an empty list.
    if (!order.model || !order.typeOrder) return [];
    const all = await getModelEngines(order.model, order.typeOrder, profile.userCity ?? undefined);
    // Select works on a list of trims, so any other answer goes on untouched for useAnswer to deal
    // with.
    return isGoodAnswer(all) ? select(all, order) : all;
  }, [store, select]);
  useFreshChoice(noTrim);

  return (
    <TrimPage
      model={model}
      trims={trims}
      loading={loading}
      renderTrim={(trim) => (
        <ModelConfigurationCard
          key={trim.engine_id}
          configuration={trim}
          onCardPress={() => {
            // Comes before onChosen, which would otherwise still find the earlier engine in the
            // store.
            store.dispatch(setOrderEngine(trim));
            onChosen(trim);
          }}
          onMoreInfoButtonPress={() =>
            navigation.navigate('OpenLink', { title: trim.engine, url: trim.additionalInfoLink! })
          }
        />
      )}
    >
      {children}
    </TrimPage>
  );
}
