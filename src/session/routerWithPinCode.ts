import { NavigationService } from '@/navigation/NavigationService';
import { getRootAppState } from '@/store/getRootAppState';

/** Asks for the PIN of a customer who has one. False when there is none to ask for. */
export function routerWithPinCode(): boolean {
  const { token, isAuthWithPinCodeEnable, pinCode } = getRootAppState().auth;
  const isPinNeeded = Boolean(token && isAuthWithPinCodeEnable && pinCode);
  if (isPinNeeded) NavigationService.resetRoot('PinCodeScreen');
  return isPinNeeded;
}
