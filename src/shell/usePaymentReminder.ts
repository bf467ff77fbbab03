import { useEffect } from 'react';

import { isRecentPayment } from '@/store/profile/isRecentPayment';
import { setAwaitedPayment } from '@/store/profile/profileSlice';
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
  const payment = useAppSelector(({ profile }) => profile.awaitedPayment);
  const isHome = useAppSelector(({ appState }) =>
    ['Home', 'HomeDrawer'].includes(appState.navigationState.currentRoute?.name ?? ''),
  );

  useEffect(() => {
    if (!isHome || !payment || payment.isTold) return;
    if (!isRecentPayment(payment)) return void dispatch(setAwaitedPayment(null));
    if (isSignedIn) toast.showLong(getLocale('payment_left'));
    else
      alert.show({ title: getLocale('payment_sign_in_title'), message: getLocale('payment_sign_in_text') });
    // Another payment still has to ask about this one. Who signs in next may be somebody else.
    dispatch(setAwaitedPayment(isSignedIn ? { ...payment, isTold: true } : null));
  }, [dispatch, getLocale, isHome, isSignedIn, payment]);
}
