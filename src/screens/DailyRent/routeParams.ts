/*
 * Adds the daily rent screens to the global `RootParamList` of React Navigation, which types their
 * names and params wherever that list is used. It holds types only and leaves no code at run time.
 */
import type { CountryDealership, CountryModel } from '@/api/dealerships';
import type { ClockTime } from '@/base/days';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentMapModel:
        | {
            /**
             * Clock times without a zone, unlike the Unix seconds of the same names in
             * `RentCountryOptions`. The map's hook converts them with the customer's time zone
             * before it navigates there.
             */
            selectedFrom?: ClockTime;
            selectedTill?: ClockTime;
            typeOrder?: string;
            /** Promotional kilometres of the whole period. */
            bonusMileage?: number | null;
            delivery?: boolean;
            latitude?: number;
            longitude?: number;
            address?: string;
          }
        | undefined;
      RentCalendarCountry: { typeOrder: string } | undefined;
      RentContractCountry: {
        vehicle_id: number;
        /** Unix seconds. */
        start_date: number;
        /** Days. */
        period: number;
        orderId: string | number;
        price: number;
      };
      RentCountryOptions: {
        model: CountryModel;
        park: CountryDealership;
        typeOrder?: string;
        /** Unix seconds, like the end. */
        selectedFrom: number;
        selectedTill: number;
        price?: number;
        duration?: number;
      };
    }
  }
}
