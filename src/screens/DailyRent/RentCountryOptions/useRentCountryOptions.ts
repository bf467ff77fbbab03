/*
 * Loads the offer for a model at a dealership, keeps the chosen extras and turns them into an
 * order. `goOn` saves the choice and sends the order; its result either opens the contract or
 * marks the car as taken. The price shown is the one handed to the contract.
 */
import { useState } from 'react';

import { isFinalRefusal } from '@/api/getRefusal';
import { createCountryRent, getCountryRentOptions } from '@/api/orders';
import type { ScreenProps } from '@/base/ScreenProps';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { orTaken } from '@/shared/options/offers';
import { useOptionChoice } from '@/shared/options/useOptionChoice';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { setOrderOptions } from '@/store/order/orderSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

export function useRentCountryOptions({ navigation, route }: ScreenProps<'RentCountryOptions'>) {
  const { model, park, selectedFrom, selectedTill } = route.params;
  const duration = route.params.duration || 1;
  const { getLocale } = useLocale();
  const dispatch = useAppDispatch();

  const { answer, reload, ...loading } = useAnswer(
    () => getCountryRentOptions(model.enum, park.enum, selectedFrom, selectedTill).then(orTaken),
    [model, park, selectedFrom, selectedTill],
  );
  // Nothing sets it back, so a refused car stays taken on this screen even if a reload brings an
  // offer.
  const [isRefused, setIsRefused] = useState(false);
  const offer = answer === 'taken' || isRefused ? undefined : answer;
  // Copied first, because `sort` would reorder the array inside the answer. Extras with the
  // highest `max_count` lead; those without one count as 0.
  const options = [...(offer?.options ?? [])].sort((a, b) => (b.max_count ?? 0) - (a.max_count ?? 0));
  const chosenBefore = useAppSelector(({ order }) => order.options);
  const choice = useOptionChoice(options, chosenBefore);
  // A price from the route wins. If it is missing or 0, the daily price is used: 2500 for 4 days
  // makes 10,000.
  const rentPrice = route.params.price || (offer?.daily_price ?? 0) * duration;
  const price = rentPrice + choice.cost;

  const [isOrdered, setIsOrdered] = useState(false);
  // Meanwhile the car may have been taken; but not when an order of our own holds it.
  useOnReturn((to) => to === 'screen' && !isOrdered && reload());

  const { run: order, isRunning: isSending } = useAction(
    (vehicleId: number) =>
      createCountryRent(vehicleId, selectedFrom, selectedTill, choice.units, null, null, null),
    {
      onDone({ success, order_id }) {
        // A success without an id is a refusal too, as the contract could not name its order.
        if (!success || !order_id) return setIsRefused(true);
        // Set before the check of focus: the order exists even if the user has left meanwhile, and
        // then no contract may open over another screen.
        setIsOrdered(true);
        if (!offer || !navigation.isFocused()) return;
        navigation.navigate('RentContractCountry', {
          vehicle_id: offer.vehicle.last_id,
          start_date: selectedFrom,
          period: duration,
          orderId: order_id,
          price,
        });
      },
      // A final refusal means that the car is gone; other failures are told and leave the offer
      // for another try.
      onFailed: (_problem, refusal, tell) => (isFinalRefusal(refusal) ? setIsRefused(true) : tell()),
    },
  );

  function goOn() {
    dispatch(setOrderOptions(choice.units)); // they stay chosen if other days have to be, here or at the contract
    if (tellPassedStart(selectedFrom, 'daily', getLocale)) navigation.navigate('RentCalendarCountry');
    else if (offer) void order(offer.vehicle.last_id);
  }

  return {
    answer: isRefused ? ('taken' as const) : answer,
    loading,
    offer,
    options,
    choice,
    duration,
    price,
    isSending,
    goOn,
  };
}
