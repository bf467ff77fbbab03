import type { DebtRecord, FineRecord } from '@/api/fines';
import type { UCSResult } from '@/api/payments';
import type { VehicleId } from '@/api/VehicleId';
import type { Continuation } from '@/base/Continuation';
import type { DebtType } from '@/base/payments';
import type { RouteName } from '@/base/ScreenProps';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Payment: {
        orderId: string | number;
        vehicleID: VehicleId;
        typeOrder: string;
        model?: string;
        price?: number;
      };
      PeriodicalPayment: { order: UCSResult };
      PaymentNew: {
        /** The gateway's order, or an answer that holds it. */
        order: UCSResult | { result: UCSResult };
        /** A `TYPES_OF_PAYMENT` value. */
        typeOfPay?: number;
      };
      DebtPayment: { order: UCSResult; debtType?: DebtType; nextRoute?: RouteName };
      PaymentCenter: undefined;
      PaymentSchedule: { subscribeID?: VehicleId } | undefined;
      CreditCardList: { needsUpdate?: boolean } | undefined;
      FineList: { onGoBack?: () => void; needsUpdate?: boolean } | undefined;
      FineDetails: { fineDetails: FineRecord };
      RecalculationDetails: { recalculationDetails: DebtRecord };
      KYCCardValidation:
        | { email?: string; onSuccess?: Continuation; navigatedFromBindedCard?: boolean }
        | undefined;
      PaymentHistory: undefined;
    }
  }
}
