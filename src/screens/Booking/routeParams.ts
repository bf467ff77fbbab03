/*
 * Declares the parameters of the booking routes by merging them into React Navigation's global
 * `RootParamList`, so that `navigate` calls are checked against them. It adds types only and has
 * no effect at run time.
 */
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';
import type { Coordinates } from '@platform/position.types';

type OrgSelectionParams = OrderSelectionParams<OrgEngine, OrgColor>;
/** It was chosen before the day. */
type ChosenDealership = { hasDealership?: boolean };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentMapSelect: OrderSelectionParams | undefined;
      AddressSearch: OrderSelectionParams;
      OrgRentCalendar: OrgSelectionParams;
      OrgRentMap: OrgSelectionParams;
      OrgRentOptions: OrgSelectionParams;
      RentCalendarFreedom:
        | (ChosenDealership & { single?: boolean; isHalfYearTogetherPromo?: boolean })
        | undefined;
      /**
       * Hands the chosen place back through a callback, which can't be serialised with the
       * navigation state.
       */
      Delivery: { onLocation: (place: Coordinates & { address: string }) => void };
      /**
       * Takes no parameters: what it shows comes from the order in the store.
       */
      RentFreedomOptions: undefined;
      RentContract: undefined;
      CalendarPreOrder: OrderSelectionParams & ChosenDealership;
      DealerMapPreOrder: OrderSelectionParams;
    }
  }
}
