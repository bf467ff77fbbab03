import { getRootAppState } from '@/store/getRootAppState';
import { setAwaitedPayment } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

import { logout } from './logout';

/** The service has signed the customer out. Who has just paid must still learn what becomes of the payment. */
export function logoutByService() {
  const { awaitedPayment } = getRootAppState().profile;
  logout();
  if (awaitedPayment && !awaitedPayment.isTold) store.dispatch(setAwaitedPayment(awaitedPayment));
}
