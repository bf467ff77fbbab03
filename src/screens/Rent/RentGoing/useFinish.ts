/*
 * Turns a press on "finish" into one of several ways. A country tariff goes straight to its own
 * finishing screen. Otherwise the completion info is asked for first: an early finish brings a
 * warning, with a price if one came, and a timely one brings either a notice or the finish itself.
 * The notice in hand is the state that steers the rest, since confirming it leads to the next
 * notice, to a new question or to the finish.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Driving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getCompletionInfo } from '@/api/rentEnd';
import { isTariffCountry } from '@/base/tariffs';
import { useAction } from '@/shared/useAction';
import {
  clearEarlySubscriptionFinishInProgress,
  setEarlySubscriptionFinishInProgress,
} from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { getFinishNotice, isFinishEarly } from './finishSteps';
import type { FinishNotice } from './finishSteps';

/** The way from "Finish the subscription" to the finish itself, with what the customer has to know on it. */
export function useFinish(driving: Driving, dealerTimezone: number) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [notice, setNotice] = useState<FinishNotice>();
  const vehicleID = driving.vehicle?.last_id ?? 0;

  const { run: goOn, isRunning: isAsking } = useAction(() => getCompletionInfo(vehicleID), {
    onDone: (info) => {
      // The answer may come after the customer has left the screen; a late one must neither raise
      // a notice nor navigate.
      if (!navigation.isFocused()) return;
      const next = getFinishNotice(driving, info, dealerTimezone);
      if (next) setNotice(next);
      else beginFinish();
    },
  });

  const { run: warn, isRunning: isWarning } = useAction(
    async () => {
      const info = await getCompletionInfo(vehicleID);
      // The warning holds without a price too.
      return { price: isGoodAnswer(info) ? info.earlyTerminationPreliminaryPrice : undefined };
    },
    {
      onDone: ({ price }) => {
        if (!navigation.isFocused()) return;
        APP_ANALYTIC_EVENTS.early_cancellation_warning();
        setNotice({ name: 'earlyFinish', price });
        dispatch(setEarlySubscriptionFinishInProgress());
      },
    },
  );

  function beginFinish() {
    setNotice(undefined);
    navigation.navigate('RentFinishLogicFreedom');
  }

  function onSubscribeFinishButtonPress() {
    // Every press starts without the mark of an earlier attempt; it is set again only once a
    // warning is shown.
    dispatch(clearEarlySubscriptionFinishInProgress());
    APP_ANALYTIC_EVENTS.subscription_end_step_1();
    if (isTariffCountry(driving.type_order)) navigation.navigate('RentFinishLogicCountry');
    else void (isFinishEarly(driving, dealerTimezone) ? warn() : goOn());
  }

  return {
    notice,
    isRunning: isAsking || isWarning,
    onSubscribeFinishButtonPress,
    closeNotice: () => setNotice(undefined),
    /** "Finish the subscription" on a notice. */
    finishAfterNotice: () => {
      // The notices form a chain: a change of tariff is followed by the end of the subscription,
      // and that by the finish. A confirmed early finish asks for the completion info anew, and
      // its answer may still bring one of the others.
      if (notice?.name === 'changeOfTariff') return setNotice({ name: 'endOfSubscription' });
      if (notice?.name === 'endOfSubscription') return beginFinish();
      setNotice(undefined);
      void goOn();
    },
  };
}
