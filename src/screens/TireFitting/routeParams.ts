/*
 * Adds the tire fitting screens to React Navigation's global list, which types `navigate`; only
 * the time screen takes params.
 */
import type { TireFittingSlot } from '@/api/tireFitting';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TireFittingWelcome: undefined;
      TireFittingMain: undefined;
      TireFittingDate: undefined;
      TireFittingTime: { slots: TireFittingSlot[] };
      TireFittingRegistration: undefined;
      TireFittingFeedback: undefined;
    }
  }
}
