/*
 * Requests an offer for the current order, holds the options chosen for it, and writes the result
 * to the store before the contract opens. The answer is either an offer or the word "taken", and
 * without an offer the way on is blocked. Coming back to the screen asks again, unless an order
 * has been placed.
 */
import { useStore } from 'react-redux';

import { getFreedomOptions, OPTIONS } from '@/api/orders';
import type { ScreenProps } from '@/base/ScreenProps';
import { SESSION_TYPES } from '@/base/tariffs';
import { orTaken } from '@/shared/options/offers';
import { useOptionChoice } from '@/shared/options/useOptionChoice';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useOnReturn } from '@/shared/useOnReturn';
import {
  orderInitialState,
  setOrderDelivery,
  setOrderOptions,
  setOrderPeriod,
  setOrderPrice,
} from '@/store/order/orderSlice';
import type { OrderState } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

import { useOptionDelivery } from '../useOptionDelivery';
import { useOrderedVehicle } from './useOrderedVehicle';

export function useRentOptions(navigation: ScreenProps<'RentFreedomOptions'>['navigation']) {
  const store = useStore<RootState>();
  // An order without a type counts as emptied and is handed to `useKept` as null, so the page
  // isn't drawn from it. The initial state steps in if nothing was kept.
  const order =
    useKept(useAppSelector((state) => (state.order.typeOrder ? state.order : null))) ?? orderInitialState;
  const setOrderedVehicle = useOrderedVehicle();

  // The order is read at the moment of each request, so a reload sends its current state. A change
  // in the order doesn't start a request by itself, since `store` is the only dependency.
  const { answer, reload, ...loading } = useAnswer(() => getOffer(store.getState().order), [store]);
  // Meanwhile the car may have been taken; but not while an order of our own holds it.
  useOnReturn((to) => to === 'screen' && !store.getState().order.orderID && reload());

  const offer = answer === 'taken' ? undefined : answer;
  // `choice` and `delivery` must get this same filtered list, because the delivery belongs to
  // whatever option comes first in it.
  const options = offer?.options.filter(({ name }) => name !== OPTIONS.BABY_SEAT) ?? [];
  const choice = useOptionChoice(options);
  const delivery = useOptionDelivery(options);

  // Moves everything into the store before navigating, as the contract route takes no parameters.
  // The delivery place is stored only if at least one unit of the first option is chosen.
  function goOn() {
    if (!offer) return;
    setOrderedVehicle(offer.vehicle.last_id);
    store.dispatch(setOrderOptions(choice.units));
    // Where the car itself is brought, its options are too.
    if (!order.delivery.status)
      store.dispatch(setOrderDelivery(choice.getCount(options[0]) > 0 ? delivery.place : undefined));
    // Tests the type and not the truth of the value, so a price of 0 is stored as well.
    if (typeof offer.month_price === 'number') store.dispatch(setOrderPrice(offer.month_price));
    if (offer.duration) store.dispatch(setOrderPeriod(offer.duration)); // a pre-booked car's order has none
    navigation.navigate('RentContract');
  }

  return {
    order,
    answer,
    offer,
    loading,
    options,
    choice,
    delivery,
    goOn,
  };
}

/**
 * A plan without a price type is asked for as LIGHT. `orTaken` sees answers that have resolved,
 * while a rejected request goes past it to the caller.
 */
const getOffer = ({ plan, model, engine, color, dealership, typeOrder }: OrderState) =>
  getFreedomOptions(
    plan?.priceType ?? SESSION_TYPES.LIGHT,
    model?.model_id,
    engine?.engine_id,
    color?.color,
    dealership?.enum,
    typeOrder ?? '',
  ).then(orTaken);
