/*
 * Loads the car offered for a company's rent, keeps the chosen options and books it. `goOn` checks
 * the first day and then sends the offered car and the request through `bookOrgRent`. Success
 * leads to RentStart, while a refusal may become an obstacle that overrides the loaded answer.
 */
import { useState } from 'react';

import { isFinalRefusal } from '@/api/getRefusal';
import { getOrgOptions } from '@/api/orders';
import { cityToday, toDay, toUnixSeconds } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { orTaken } from '@/shared/options/offers';
import { useOptionChoice } from '@/shared/options/useOptionChoice';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { useOptionDelivery } from '../useOptionDelivery';
import { bookOrgRent, SESSION_EXISTS } from './bookOrgRent';

export function useOrgRentOptions({ navigation, route }: ScreenProps<'OrgRentOptions'>) {
  const { model, engine, color, park, plan = 'FULL', selectedFrom, selectedTill } = route.params;
  const { getLocale } = useLocale();
  const dispatch = useAppDispatch();
  const timezone = useAppSelector(selectUserTimezone);
  const today = cityToday(timezone);
  // Without a chosen day the rent starts today, by the date in the user's timezone.
  const start = toDay(selectedFrom ?? today);

  const { answer, ...loading } = useAnswer(
    () => getOrgOptions(plan, model?.model, engine?.enum, color?.hex, park?.enum).then(orTaken),
    [plan, model, engine, color, park],
  );
  // Set by a refused booking. 'taken' removes the offer, so `goOn` has nothing left to book;
  // 'session' keeps it and only opens the dialog.
  const [obstacle, setObstacle] = useState<'taken' | 'session'>();
  const offer = answer === 'taken' || obstacle === 'taken' ? undefined : answer;
  // Copied first, because sort works in place and would reorder the loaded answer. The largest
  // `max_count` leads and a missing one counts as 0, so a brush with 3 stands before a tinting
  // without any.
  const options = [...(offer?.options ?? [])].sort((a, b) => (b.max_count ?? 0) - (a.max_count ?? 0));
  const choice = useOptionChoice(options);
  const delivery = useOptionDelivery(options);

  const { run: book, isRunning: isSending } = useAction(
    async (offeredVehicle: number) => {
      const request = {
        date_start: start,
        model: model?.model,
        engine: engine?.enum,
        color: color?.hex,
        transport_park: park?.enum,
        options: choice.units,
      };
      // The payload is true for a booked rent, otherwise the failed answer, which is returned for
      // `onFailed` to deal with.
      const { payload } = await dispatch(bookOrgRent({ offeredVehicle, request }));
      // Who has gone back to the catalogue meanwhile is led on too, or would find the car taken: by themselves.
      if (payload === true && isOrdering()) NavigationService.reset('RentStart');
      return payload;
    },
    {
      // The message is compared first, so that an existing session is not reported as a taken car.
      // Anything that is not final, such as a lost connection, leaves the offer in place for
      // another press.
      onFailed(_problem, refusal, tell) {
        if (refusal?.message === SESSION_EXISTS) setObstacle('session');
        else if (isFinalRefusal(refusal)) setObstacle('taken');
        else tell();
      },
    },
  );

  // A first day that has passed leads to the calendar instead of a booking, and without an offer a
  // press does nothing.
  function goOn() {
    // Above this page, which keeps what else has been chosen.
    if (tellPassedStart(toUnixSeconds(start, timezone), 'monthly', getLocale))
      navigation.push('OrgRentCalendar', route.params);
    else if (offer) void book(offer.vehicle.last_id);
  }

  return {
    answer: obstacle === 'taken' ? obstacle : answer,
    loading,
    offer,
    start,
    end: toDay(selectedTill ?? today),
    options,
    choice,
    delivery,
    isSending,
    hasSession: obstacle === 'session',
    forgetSession: () => setObstacle(undefined),
    goOn,
  };
}

/**
 * Matches by the start of the route's name, so the catalogue counts as well as this page. Once no
 * such route is left, a late success does not move the customer.
 */
const isOrdering = () => NavigationService.getState()?.routes.some(({ name }) => name.startsWith('Org'));
