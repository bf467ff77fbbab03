import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';

type OrgSelectionParams = OrderSelectionParams<OrgEngine, OrgColor>;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentMapSelect: OrderSelectionParams | undefined;
      AddressSearch: OrderSelectionParams;
      OrgRentCalendar: OrgSelectionParams;
      OrgRentMap: OrgSelectionParams;
      OrgRentOptions: OrgSelectionParams;
      RentCalendarFreedom:
        | {
            single?: boolean;
            isHalfYearTogetherPromo?: boolean;
            /** It was chosen before the day. */
            hasDealership?: boolean;
          }
        | undefined;
      Delivery: { onLocation: (address: string) => void };
      RentFreedomOptions: undefined;
      RentContract: undefined;
      CalendarPreOrder: OrderSelectionParams;
      DealerMapPreOrder: OrderSelectionParams;
    }
  }
}
