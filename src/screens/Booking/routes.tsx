import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const bookingRoutes = {
  RentMapSelect: {
    getComponent: () => require('./RentMapSelect/RentMapSelectScreen').RentMapSelectScreen,
    options: header('location_selection', { home: true }),
  },
  AddressSearch: {
    getComponent: () => require('./AddressSearch/AddressSearchScreen').AddressSearchScreen,
    options: header('delivery_address'),
  },
  OrgRentCalendar: {
    getComponent: () => require('./OrgRentCalendar/OrgRentCalendarScreen').OrgRentCalendarScreen,
    options: header('the_subscription_start_date'),
  },
  OrgRentMap: {
    getComponent: () => require('./OrgRentMap/OrgRentMapScreen').OrgRentMapScreen,
    options: header('location_selection', { home: true }),
  },
  OrgRentOptions: {
    getComponent: () => require('./OrgRentOptions/OrgRentOptionsScreen').OrgRentOptionsScreen,
    options: header('location_selection'),
  },
  RentCalendarFreedom: {
    getComponent: () => require('./RentCalendarFreedom/RentCalendarFreedomScreen').RentCalendarFreedomScreen,
    options: ({ route }) =>
      header(route.params?.isHalfYearTogetherPromo ? 'extend_subscribe' : 'the_subscription_start_date', {
        home: true,
      }),
  },
  Delivery: {
    getComponent: () => require('./Delivery/DeliveryScreen').DeliveryScreen,
    options: header('the_place_of_delivery'),
  },
  RentFreedomOptions: {
    getComponent: () => require('./RentFreedomOptions/RentFreedomOptionsScreen').RentFreedomOptionsScreen,
    options: header('common_information', { home: true }),
  },
  RentContract: {
    getComponent: () => require('./RentContract/RentContractScreen').RentContractScreen,
    options: header('subscription_agreement', { home: true }),
  },
  CalendarPreOrder: {
    getComponent: () => require('./CalendarPreOrder/CalendarPreOrderScreen').CalendarPreOrderScreen,
    options: header('the_subscription_start_date'),
  },
  DealerMapPreOrder: {
    getComponent: () => require('./DealerMapPreOrder/DealerMapPreOrderScreen').DealerMapPreOrderScreen,
    options: header('location_selection'),
  },
} satisfies RouteTable;
