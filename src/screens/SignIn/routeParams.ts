import type { Continuation } from '@/base/Continuation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Greetings: undefined;
      PinCodeScreen:
        | {
            /** Asks for the PIN on behalf of another screen, instead of unlocking the application. */
            isConfirmPin?: boolean;
            /** Where a confirmation leads: a route, or `PIN_CODE_CREATE_SCREEN`. */
            screenToBack?: string;
            confirmPinTitle?: string;
          }
        | undefined;
      AuthError: undefined;
      Onboarding: undefined;
      Phone: { needBack?: boolean; onNext?: Continuation } | undefined;
      Code: { phone: string; needBack?: boolean; onNext?: Continuation };
      Agreement: undefined;
    }
  }
}
