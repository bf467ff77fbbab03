import { useEffect } from 'react';

import { clearPaidRentIsAwaited } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';
import { toast } from '@platform/toast';

/** Tells who comes home after a payment, by whatever way, where the rent will be that the service still has to make. */
export function usePaymentReminder() {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const isSignedIn = useAppSelector(({ auth }) => auth.isAuthorized);
  const isDue = useAppSelector(
    ({ profile, appState }) =>
      profile.isPaidRentAwaited &&
      ['Home', 'HomeDrawer'].includes(appState.navigationState.currentRoute?.name ?? ''),
  );

  useEffect(() => {
    if (!isDue) return;
    if (isSignedIn) toast.showLong(getLocale('payment_left'));
    else
      alert.show({ title: getLocale('payment_sign_in_title'), message: getLocale('payment_sign_in_text') });
    dispatch(clearPaidRentIsAwaited());
  }, [dispatch, getLocale, isDue, isSignedIn]);
}
