import { NavigationService } from '@/navigation/NavigationService';
import { setAuthWithPinCodeDisable } from '@/store/auth/authSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { store } from '@/store/store';

/** Asks for the PIN of a customer who has one. False when there is none to ask for. */
export function routerWithPinCode(): boolean {
  const { token, isAuthWithPinCodeEnable, isFirstTimeAuthWithPinCode, pinCode } = getRootAppState().auth;
  const isPinNeeded = Boolean(token && isAuthWithPinCodeEnable && pinCode);
  if (isPinNeeded) NavigationService.resetRoot('PinCodeScreen');
  // The last run ended before the new PIN was there: the switch for it must not say that the application is locked.
  else if (token && !isFirstTimeAuthWithPinCode) store.dispatch(setAuthWithPinCodeDisable());
  return isPinNeeded;
}
