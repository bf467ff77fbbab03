import type { UCSResult } from '@/api/payments';
import type { VehicleId } from '@/api/VehicleId';
import type { Continuation } from '@/base/Continuation';
import type { DebtType } from '@/base/payments';
import type { RouteName } from '@/base/ScreenProps';

import type { FineListItem } from './mergeFinesAndRecalculations';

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
      PeriodicalPayment: { order: UCSResult; nextRoute?: RouteName };
      PaymentNew: {
        /** The gateway's order, or an answer that holds it. */
        order: UCSResult | { result: UCSResult };
        /** A `TYPES_OF_PAYMENT` value. */
        typeOfPay?: number;
        /** The rent whose end bill is paid: it is rated afterwards. */
        vehicleID?: VehicleId;
        sessionID?: string;
      };
      DebtPayment: { order: UCSResult; debtType?: DebtType; nextRoute?: RouteName };
      PaymentCenter: undefined;
      PaymentSchedule: { subscribeID?: VehicleId } | undefined;
      CreditCardList: { needsUpdate?: boolean } | undefined;
      FineList:
        | {
            /** The customer leaves the list, by whichever way. */
            onGoBack?: () => void;
            /** Something was paid. */
            needsUpdate?: boolean;
          }
        | undefined;
      FineDetails: { fineDetails: FineListItem };
      RecalculationDetails: { recalculationDetails: FineListItem };
      KYCCardValidation:
        | { email?: string; onSuccess?: Continuation; navigatedFromBindedCard?: boolean }
        | undefined;
      PaymentHistory: undefined;
    }
  }
}
