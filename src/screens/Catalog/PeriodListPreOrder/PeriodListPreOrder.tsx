/*
 * Offers the periods for a pre-order and records the chosen one before moving on. usePeriods gets
 * blocksPreorder to tell whether a running rent is in the way, and PeriodPage draws the answer
 * with getLook and reports a press to choose. The choice goes both into the order and into the
 * route params.
 */
import { useStore } from 'react-redux';

import type { PeriodPlan } from '@/api/catalog';
import type { ActiveDriving } from '@/api/driving';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedom, isTariffFreedomVavova } from '@/base/tariffs';
import { setOrderFleet, setOrderPeriod, setOrderPlan, setOrderPrice } from '@/store/order/orderSlice';
import type { OrderState } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';

import { getChosenCar } from '../getChosenCar';
import { PeriodPage } from '../PeriodPage';
import { usePeriods } from '../usePeriods';

/** For how long a car that is still to come can be subscribed. */
export function PeriodListPreOrder({ navigation }: ScreenProps<'PeriodListPreOrder'>) {
  const store = useStore<RootState>();
  const { answer, ...loading } = usePeriods(blocksPreorder);

  function getLook({ availability_preorder }: PeriodPlan, isBlocked: boolean) {
    const isOffered = availability_preorder !== 0;
    const isDisabled = isBlocked || !isOffered;
    // Pale and disabled go together here, so a blocked period that is offered keeps its price in
    // pale colours.
    return { isOffered, isDisabled, isPale: isDisabled };
  }

  function choose(period: PeriodPlan) {
    const { duration } = period.pricePeriod;
    store.dispatch(setOrderPeriod(duration));
    store.dispatch(setOrderPrice(period.min_price));
    store.dispatch(setOrderFleet(period.priceType));
    store.dispatch(setOrderPlan(period));

    const { plan, fleet, min_price: price } = period;
    // Reads the order after the dispatches, so getChosenCar sees the new values. The fields of the
    // period come last and win over any of the same name.
    const selection = { ...getChosenCar(store.getState().order), plan, fleet, price, period: duration };
    // A year leads to the list of plans; 3 months, for instance, go straight to the calendar with
    // single set.
    if (duration === 12) navigation.navigate('TariffListPreOrder', selection);
    else navigation.navigate('CalendarPreOrder', { ...selection, single: true });
  }

  return <PeriodPage answer={answer} loading={loading} getLook={getLook} onChosen={choose} />;
}

/** Rents in which the customer only helps to drive count too. */
function blocksPreorder({ type_order }: ActiveDriving, { typeOrder, priorityRentAvailable }: OrderState) {
  // With priorityRentAvailable set, only an order type that passes isTariffFreedomVavova can be
  // blocked. Even then the rent must have the same type as the order.
  const mayBeInTheWay =
    isTariffFreedomVavova(typeOrder) || (isTariffFreedom(typeOrder) && !priorityRentAvailable);
  return mayBeInTheWay && type_order === typeOrder;
}
