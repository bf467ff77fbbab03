import type { EndSessionDebt } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import type { ClockTime } from '@/base/days';

type RentIds = { vehicleID?: VehicleId; sessionID?: string };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Bill: undefined;
      BillLogicFreedom:
        | {
            previousRoute?: string;
            price?: number;
            refund?: number;
            start?: ClockTime;
            end?: ClockTime;
            sessionID?: string;
            chargeCancelFine?: number;
            chargeMileage?: number;
            chargeMileageDetails?: { over_limit: number; price: number };
          }
        | undefined;
      BillLogicCountry: { endSessionDebt?: EndSessionDebt; expiredSubscribe?: boolean } | undefined;
      SubscribeCancel: {
        sessionID: string;
        refund: string | number;
        fine: string | number | null;
        totalPrice: string | number;
        /** Locale keys of the answers to "why"; a cancellation that comes as a debt is not asked. */
        reasons?: string[];
        isDebt?: boolean;
        endSessionDebt?: EndSessionDebt;
      };
      RentFinish: undefined;
      FinishedSubscribe: RentIds | undefined;
      /** Without a tariff, it is Vizezad. */
      ExtendSubscribe: { typeOrder?: string } | undefined;
      RentDateChangeFreedom: {
        price: number;
        period: number;
        /** They follow the months. */
        bonusDays?: number;
        dateStart: ClockTime;
        typeOrder: string;
      };
      RentDateChangeCountry: { dateStart: ClockTime; dateEnd: ClockTime };
      RentFinishLogicFreedom: undefined;
      RentFinishLogicCountry: undefined;
      RentExtendCalendarCountry: { date_start: ClockTime; date_end: ClockTime };
      ExtendSubscribeWebview: {
        tariff: string;
        /** To be read above the terms. Not always known. */
        price?: number;
        /** The new length in months, less one: see `extendByMonths`. */
        period?: number;
        /** The new last day of a daily rent. */
        dateEnd?: ClockTime;
        /** The last day that was paid for when the price was named. */
        paidUntil?: ClockTime;
      };
      ExtendVavovaSubscribe: { currentDateStart: ClockTime; currentDateEnd: ClockTime };
      ZoneExtendCountryList: undefined;
      RatingOfService: RentIds | undefined;
    }
  }
}
