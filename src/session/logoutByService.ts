import { getRootAppState } from '@/store/getRootAppState';
import { setPaidRentIsAwaited } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

import { logout } from './logout';

/** The service has signed the customer out. Who has just paid must still learn what becomes of the payment. */
export function logoutByService() {
  const { isPaidRentAwaited } = getRootAppState().profile;
  logout();
  if (isPaidRentAwaited) store.dispatch(setPaidRentIsAwaited());
}
