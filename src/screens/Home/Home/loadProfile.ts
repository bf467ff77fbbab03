/*
 * Requests the profile's origin for an authorised customer, without waiting for the answer.
 */
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { getUserProfileOrigin } from '@/store/profile/getUserProfileOrigin';
import { store } from '@/store/store';

/** Guests have none. */
export function loadProfile() {
  if (selectIsAuthorized(store.getState())) void store.dispatch(getUserProfileOrigin());
}
