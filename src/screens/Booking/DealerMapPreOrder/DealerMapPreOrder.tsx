/*
 * Finds the dealerships for the chosen car and takes the customer on from the one they pick. The
 * car comes from the route's parameters, the kind of rent from the order in the store. A pick is
 * written to the store first; then a following rent is booked directly, while any other goes on to
 * the options, by way of the benefits if there is a choice to make.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { ScreenProps } from '@/base/ScreenProps';
import { DealershipChoice } from '@/shared/map/DealershipChoice';
import type { NearDealership } from '@/shared/map/dealershipRules';
import { findDealerships } from '@/shared/map/findDealerships';
import { useAnswer } from '@/shared/useAnswer';
import { setOrderDealership } from '@/store/order/orderSlice';
import { claimBenefit } from '@/store/promotions/claimBenefit';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

import { useBookPriorityRent } from '../useBookPriorityRent';

/** Where a car that has to be ordered first will be taken over. */
export function DealerMapPreOrder({ navigation, route }: ScreenProps<'DealerMapPreOrder'>) {
  const { model, engine, color, selectedFrom } = route.params;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // The button that leads home empties the order while this screen still slides away.
  const [{ typeOrder, priorityRentAvailable, noSession }] = useState(() => store.getState().order);

  const { book, isBooking } = useBookPriorityRent(navigation.goBack);

  // The search runs again when the car or the tariff changes. Whatever hasn't been chosen is sent
  // as null.
  const { answer: found, ...loading } = useAnswer(
    () =>
      findDealerships(({ longitude, latitude }) => ({
        model: model?.model_id ?? null,
        engine: engine?.engine_id ?? null,
        color: color?.color ?? null,
        fleet: typeOrder,
        lon: longitude,
        lat: latitude,
        priorityBooking: true,
      })),
    [model, engine, color, typeOrder],
  );

  function onPressPark(dealership: NearDealership) {
    // This comes before every branch, since neither `book` nor the next routes are handed the
    // dealership.
    dispatch(setOrderDealership(dealership));
    // Without a rent of their own the customer has nothing to follow on.
    const isNextRent = priorityRentAvailable && !noSession;
    // Booking needs a start day. Without one even a following rent takes the ordinary way below.
    if (isNextRent && selectedFrom) return book(selectedFrom);

    // Claiming also changes the order: a lone benefit is put into it and the result is falsy, so
    // the options open next. With several, such as days and mileage, the customer is asked first.
    const hasToChooseBenefit = dispatch(claimBenefit());
    if (hasToChooseBenefit) navigation.navigate('YearPromotionBenefitSelection', { hasPreOrder: true });
    else navigation.navigate('RentFreedomOptions');
  }

  return (
    <DealershipChoice
      found={found}
      loading={loading}
      stock="vehicles_count_preorder"
      isSending={isBooking}
      onPressPark={onPressPark}
    />
  );
}
