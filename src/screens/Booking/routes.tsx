import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const bookingRoutes = {
  RentMapSelect: {
    getComponent: () => ScreenPlaceholder,
    options: header('location_selection', { home: true }),
  },
  AddressSearch: {
    getComponent: () => ScreenPlaceholder,
    options: header('delivery_address'),
  },
  OrgRentCalendar: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_start_date'),
  },
  OrgRentMap: {
    getComponent: () => ScreenPlaceholder,
    options: header('location_selection', { home: true }),
  },
  OrgRentOptions: {
    getComponent: () => ScreenPlaceholder,
    options: header('location_selection'),
  },
  RentCalendarFreedom: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) =>
      header(route.params?.isHalfYearTogetherPromo ? 'extend_subscribe' : 'the_subscription_start_date', {
        home: true,
      }),
  },
  Delivery: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_place_of_delivery'),
  },
  RentFreedomOptions: {
    getComponent: () => ScreenPlaceholder,
    options: header('common_information', { home: true }),
  },
  RentContract: {
    getComponent: () => ScreenPlaceholder,
    options: header('subscription_agreement', { home: true }),
  },
  CalendarPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_start_date'),
  },
  DealerMapPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('location_selection'),
  },
} satisfies RouteTable;
