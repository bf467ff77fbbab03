/*
 * Shows the chosen car with its plans and stores the plan that is pressed. The plans come from
 * getPlans, which gets the store's state. choose travels down through TariffItemPressContext, so
 * the section between needs no handler of its own.
 */
import { useStore } from 'react-redux';

import type { TariffPlan } from '@/api/catalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { Page } from '@/shared/pages/Page';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import {
  setOrderFleet,
  setOrderPeriod,
  setOrderPlan,
  setOrderPrice,
  setOrderSelectedFrom,
} from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

import { getPlans } from '../getPlans';
import { useFreshChoice } from '../useFreshChoice';
import { CarInfoNew } from './CarInfoNew';
import { RentModelTariffSection } from './RentModelTariffSection';
import { TariffItemPressContext } from './TariffItemPressContext';

/**
 * Every field that choose writes is emptied here, and the origin of the selection besides.
 */
const noPlan = [
  setOrderPlan(null),
  setOrderFleet(null),
  setOrderPrice(null),
  setOrderPeriod(null),
  setOrderSelectedFrom(null),
];

/** The plans of the chosen car in short, each with a button that leads to the dealerships. */
export function RentModelTariff({ navigation }: ScreenProps<'RentModelTariff'>) {
  const store = useStore<RootState>();
  const engine = useKept(useAppSelector(({ order }) => order.engine?.engine));
  const image = useKept(useAppSelector(({ order }) => order.color?.image));
  // The state is read when the request runs, not at render, so getPlans sees the order as it is at
  // that moment.
  const { answer: tariffs, ...loading } = useAnswer(() => getPlans(store.getState()), [store]);

  useFreshChoice(noPlan);

  // The period is written only if the plan has a size; with none or 0 the field keeps what it had.
  // All of it is stored before the map opens.
  function choose(plan: TariffPlan) {
    store.dispatch(setOrderPlan(plan));
    store.dispatch(setOrderFleet(store.getState().order.typeOrder));
    store.dispatch(setOrderPrice(plan.min_price));
    if (plan.pricePeriodTypeSize) store.dispatch(setOrderPeriod(plan.pricePeriodTypeSize));
    navigation.navigate('RentMapSelect');
  }

  // A problem replaces the whole page. Mere waiting doesn't: the car stays visible and only the
  // place of the plans shows the loading.
  if (loading.problem) return <Loading {...loading} />;
  return (
    <TariffItemPressContext value={{ handleTariffItemPress: choose }}>
      <Page>
        <CarInfoNew engine={engine} image={image} />
        {tariffs ? <RentModelTariffSection tariffs={tariffs} /> : <LoadingPart {...loading} />}
      </Page>
    </TariffItemPressContext>
  );
}
