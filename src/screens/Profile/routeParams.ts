import type { Answer } from '@/api/answers';
import type { InsuranceInfo } from '@/api/vehicles';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentHistory: undefined;
      Profile: { needBack?: boolean; onNext?: () => void } | undefined;
      ProfileDoc: undefined;
      Settings: undefined;
      PromoCodes: undefined;
      DebugScreen: undefined;
      Documents: undefined;
      InsurancePolicy: { insuranceInfo: Answer<InsuranceInfo> };
      AccountDeletionNotice: { needBack?: boolean } | undefined;
    }
  }
}
