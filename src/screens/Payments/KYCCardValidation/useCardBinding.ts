/*
 * Keeps the state of a card binding: the gateway's order, the profile loaded afterwards and the
 * latest problem. Mounting asks for an order; once the card is validated the profile is loaded,
 * and its status picks the next screen. That move waits until the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { bindCard } from '@/api/cards';
import type { UserProfile } from '@/api/client';
import { getAccessToken } from '@/api/getAccessToken';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { UCSResult } from '@/api/payments';
import { StatusUserEnum } from '@/api/StatusUserEnum';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { resetCardValidationNeeded } from '@/store/appState/appStateSlice';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** What went wrong: no form, no money taken, or no profile to tell where the customer goes on. */
export type BindingProblem = 'noForm' | 'refused' | 'noProfile';

async function getCardBindingUrl() {
  // A rejection of either call becomes undefined, so a lost connection ends as the same problem as
  // an answer without a form.
  const answer = await getAccessToken()
    .then(bindCard)
    .catch(() => undefined);
  return isGoodAnswer(answer) && answer.formUrl ? answer : undefined;
}

/** The gateway's order for a new card, and where the customer goes once the card is bound. */
export function useCardBinding({ navigation, route: { params = {} } }: ScreenProps<'KYCCardValidation'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [order, setOrder] = useState<UCSResult>();
  const [profile, setProfile] = useState<UserProfile>(); // as it is with the new card
  const [problem, setProblem] = useState<BindingProblem>();

  function showForm(newOrder?: UCSResult) {
    setOrder(newOrder);
    if (!newOrder) setProblem('noForm');
  }

  async function onValidated() {
    dispatch(resetCardValidationNeeded());
    const loaded = await dispatch(loadUserProfile());
    if (loaded.profile) setProfile(loaded.profile);
    else setProblem('noProfile');
  }

  // As an effect event it reads the current params and navigation, without making the effect below
  // run again when they change.
  const goOn = useEffectEvent((customer: UserProfile) => {
    const isApproved = customer.status === StatusUserEnum.APPROVED;
    if (isApproved && params.navigatedFromBindedCard) {
      navigation.navigate('CreditCardList', { needsUpdate: true });
      return;
    }
    // Replacing the route keeps the form out of the way back from KYCWait.
    if (isApproved) navigationResetToHome();
    else navigation.replace('KYCWait', { onSuccess: params.onSuccess });
    APP_ANALYTIC_EVENTS.card_binded();
  });

  // Runs once per mount. The showForm of the first render stays usable, as it touches nothing but
  // state setters.
  useEffect(() => void getCardBindingUrl().then(showForm), []);
  useEffect(() => {
    if (profile && isFocused) goOn(profile);
  }, [profile, isFocused]);

  return {
    order,
    problem,
    onValidated,
    onRefused: () => setProblem('refused'),
    retry() {
      setProblem(undefined);
      setOrder(undefined);
      // Here problem is still the value of this render, although it was cleared above. After
      // 'noProfile' the card is bound already, so only the profile is loaded again; the other
      // problems need a new order.
      void (problem === 'noProfile' ? onValidated() : getCardBindingUrl().then(showForm));
    },
  };
}
