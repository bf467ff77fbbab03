/*
 * Finds the dealerships for the ordered car and, once one is chosen, stores it and opens the next
 * step. The search works on a copy of the order taken at the first render, while the choice writes
 * to the live store. For a delivery, distances are measured again from the address and the list is
 * cut down to partners in reach.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { USER_DEFAULT_REGION } from '@/base/regions';
import type { ScreenProps } from '@/base/ScreenProps';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';
import { sortDC } from '@/shared/map/dealershipRules';
import type { NearDealership } from '@/shared/map/dealershipRules';
import { findDealerships } from '@/shared/map/findDealerships';
import { useAnswer } from '@/shared/useAnswer';
import { setOrderDealership, setOrderDelivery } from '@/store/order/orderSlice';
import { selectIsPriorityRent } from '@/store/order/selectIsPriorityRent';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { deliversThere } from './deliveryDealers';

export function useRentMapSelect(
  navigation: ScreenProps<'RentMapSelect'>['navigation'],
  { delivery, latitude = 0, longitude = 0, address = '' }: OrderSelectionParams = {},
) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // The button that leads home empties the order while this screen still slides away.
  const [{ order, isPriority }] = useState(() => {
    const state = store.getState();
    return { order: state.order, isPriority: selectIsPriorityRent(state) };
  });

  const { answer: found, ...loading } = useAnswer(async () => {
    const answer = await findDealerships(() => ({
      model: order.model?.model_id ?? null,
      engine: order.engine?.engine_id ?? null,
      color: order.color?.color ?? null,
      fleet: order.fleet,
      lon: USER_DEFAULT_REGION.longitude,
      lat: USER_DEFAULT_REGION.latitude,
    }));
    // A failed answer is passed on unchanged. Turned into an empty list, it would look as if
    // nobody delivered to the address.
    if (!delivery || !isGoodAnswer(answer)) return answer;
    // Sorting has to come first: it measures `distance` from the address, and `deliversThere`
    // reads that figure.
    const dealerships = sortDC(answer.dealerships, { latitude, longitude }).filter(deliversThere);
    return { dealerships, whereabouts: 'near' as const };
  }, [order, delivery, latitude, longitude]);

  function onPressPark(dealership: NearDealership) {
    if (!navigation.isFocused()) return; // the second one of two quick presses
    APP_ANALYTIC_EVENTS.dealer_chosen(dealership.enum);
    dispatch(setOrderDealership(dealership));
    // Picking up passes undefined instead of an address, with `status` true reserved for a car
    // that is brought.
    dispatch(setOrderDelivery(delivery ? { status: true, address, latitude, longitude } : undefined));
    // Read from the live store, unlike `isPriority`, which dates from the first render. A missing
    // start leads to the calendar even for an ordinary rent.
    const hasStart = Boolean(store.getState().order.selectedFrom);
    // The next car: its start is chosen after the dealership.
    if (isPriority || !hasStart)
      navigation.navigate('RentCalendarFreedom', { single: true, hasDealership: true });
    else navigation.navigate('RentFreedomOptions');
  }

  // `stock` names the field of the dealership details to count cars by. With 0 free and 4 to
  // order, a dealership counts only after the pre-order notice.
  return {
    found,
    loading,
    stock: order.preorderInfoNotified ? 'vehicles_count_preorder' : 'vehicles_count',
    onPressPark,
  } as const;
}
