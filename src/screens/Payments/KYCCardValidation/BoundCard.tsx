/*
 * Loads the customer's profile once a card is bound, and moves on by the status in it. An approved
 * customer goes to the card list, to the success screen or home, depending on the route's params;
 * any other goes to wait.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { UserProfile } from '@/api/client';
import { StatusUserEnum } from '@/api/StatusUserEnum';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { Loading } from '@/shared/Loading';
import { useAnswer } from '@/shared/useAnswer';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** The card is bound. What the service now thinks of the customer tells where they go on. */
export function BoundCard({ navigation, route: { params = {} } }: ScreenProps<'KYCCardValidation'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { answer: customer, ...loading } = useAnswer(
    async () => (await dispatch(loadUserProfile())).profile,
    [dispatch],
  );

  const goOn = useEffectEvent(({ status }: UserProfile) => {
    const isApproved = status === StatusUserEnum.APPROVED;
    if (isApproved && params.navigatedFromBindedCard) {
      navigation.navigate('CreditCardList', { needsUpdate: true });
      return;
    }
    // Replacing takes this screen off the stack, so the back key can't return to it and start the
    // check again.
    if (isApproved && params.onSuccess) navigation.replace('KYCSuccess', { onSuccess: params.onSuccess });
    else if (isApproved) navigationResetToHome();
    else navigation.replace('KYCWait', { onSuccess: params.onSuccess });
    APP_ANALYTIC_EVENTS.card_binded();
  });

  // If the profile arrives while another screen is in front, the move waits until this one has the
  // focus again.
  useEffect(() => {
    if (customer && isFocused) goOn(customer);
  }, [customer, isFocused]);

  return <Loading {...loading} />;
}
