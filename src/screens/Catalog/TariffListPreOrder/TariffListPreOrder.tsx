/*
 * Lists the plans for a pre-order; a press writes the plan to the order and opens the calendar.
 * What the calendar gets comes from three places: the car from the store, preorder and period from
 * this screen's own params, and the plan with its price from the pressed card. The fleet is the
 * one that the store held at the first render.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { TariffPlan } from '@/api/catalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';
import { setOrderFleet, setOrderPlan, setOrderPrice } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';

import { CarInfo } from '../CarInfo';
import { getChosenCar } from '../getChosenCar';
import { getPlans } from '../getPlans';
import { PlanCard } from '../PlanCard';
import { useChosenCar } from '../useChosenCar';
import { YearTariffPage } from '../YearTariffPage';

/** The plans of a year's subscription to a car that is still to come. */
export function TariffListPreOrder({ navigation, route }: ScreenProps<'TariffListPreOrder'>) {
  const store = useStore<RootState>();
  const car = useChosenCar();
  // The period's: a press puts the plan's in its place.
  const [fleet] = useState(() => store.getState().order.fleet ?? undefined);
  // getPlans reads the order when it is called, so the store is the only dependency.
  const { answer: tariffs, ...loading } = useAnswer(() => getPlans(store.getState()), [store]);

  function choose(tariff: TariffPlan) {
    store.dispatch(setOrderPrice(tariff.min_price));
    store.dispatch(setOrderFleet(tariff.priceType));
    store.dispatch(setOrderPlan(tariff));
    // The store is read again here, after the dispatches. A period that is absent or 0 becomes 1.
    navigation.navigate('CalendarPreOrder', {
      ...getChosenCar(store.getState().order),
      preorder: route.params?.preorder,
      single: true,
      plan: tariff.plan,
      price: tariff.min_price,
      fleet,
      period: route.params?.period || 1,
    });
  }

  // A priceType other than FULL or MIDDLE gets a strength of 0.3. The index keeps the keys apart
  // when two plans share a priceType.
  return (
    <YearTariffPage
      tariffs={tariffs}
      loading={loading}
      renderTariff={(tariff, index) => (
        <PlanCard
          key={`${tariff.priceType}_${index}`}
          plan={tariff}
          totalLabel="mileage_limit_per_year"
          strength={strengths[tariff.priceType] ?? 0.3}
          onPress={() => choose(tariff)}
        />
      )}
    >
      {car && <CarInfo {...car} />}
    </YearTariffPage>
  );
}

/** The more a plan offers, the stronger its colour. */
const strengths: Record<string, number> = { FULL: 1, MIDDLE: 0.5 };
