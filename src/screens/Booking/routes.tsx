/*
 * Maps the booking routes to their components and headers. Each component sits behind a dynamic
 * import, so its module is loaded when `getComponent` is called and not together with this table.
 * The keys are the names that `navigate` uses and that the parameter types are declared for.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * `satisfies` at the end checks the entries but keeps the exact keys in the type, which an
 * annotation would widen.
 */
export const bookingRoutes = {
  RentMapSelect: {
    // The home button in this header can empty the order during the closing animation, so the
    // screen's hook works on its own copy.
    getComponent: async () => (await import('./RentMapSelect/RentMapSelect')).RentMapSelect,
    options: header('location_selection', { home: true }),
  },
  // Nothing opens it: the page of options asks for the address, by "Delivery".
  AddressSearch: {
    getComponent: async () => (await import('./AddressSearch/AddressSearch')).AddressSearch,
    options: header('delivery_address'),
  },
  OrgRentCalendar: {
    getComponent: async () => (await import('./OrgRentCalendar/OrgRentCalendar')).OrgRentCalendar,
    options: header('the_subscription_start_date'),
  },
  OrgRentMap: {
    getComponent: async () => (await import('./OrgRentMap/OrgRentMap')).OrgRentMap,
    options: header('location_selection', { home: true }),
  },
  OrgRentOptions: {
    getComponent: async () => (await import('./OrgRentOptions/OrgRentOptions')).OrgRentOptions,
    options: header('common_information'),
  },
  RentCalendarFreedom: {
    getComponent: async () => (await import('./RentCalendarFreedom/RentCalendarFreedom')).RentCalendarFreedom,
    // A function, because the title depends on the parameters. These may be undefined, and the
    // title is then the one for a start date.
    options: ({ route }) =>
      header(route.params?.isHalfYearTogetherPromo ? 'extend_subscribe' : 'the_subscription_start_date', {
        home: true,
      }),
  },
  Delivery: {
    getComponent: async () => (await import('./Delivery/Delivery')).Delivery,
    options: header('the_place_of_delivery'),
  },
  RentFreedomOptions: {
    // The route name and the folder differ: this opens `RentOptions`, not the placeholder called
    // `RentFreedomOptionsScreen`.
    getComponent: async () => (await import('./RentOptions/RentOptions')).RentOptions,
    options: header('common_information', { home: true }),
  },
  RentContract: {
    getComponent: async () => (await import('./RentContract/RentContract')).RentContract,
    options: header('subscription_agreement', { home: true }),
  },
  CalendarPreOrder: {
    getComponent: async () => (await import('./CalendarPreOrder/CalendarPreOrder')).CalendarPreOrder,
    options: header('the_subscription_start_date'),
  },
  DealerMapPreOrder: {
    getComponent: async () => (await import('./DealerMapPreOrder/DealerMapPreOrder')).DealerMapPreOrder,
    options: header('location_selection'),
  },
} satisfies RouteTable;
