/*
 * Maps the route names around the end and the extension of a rent to their pages and headers. Each
 * entry loads its page by a dynamic import inside getComponent, so the table itself pulls in no
 * page until that function is called. The import yields the whole module, from which the entry
 * picks one named export. The keys are the names that routeParams.ts declares params for, so a
 * route that is added or renamed has to change in both places.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * `satisfies` checks the entries against RouteTable and still keeps the exact route names in the
 * type, which a plain annotation could lose.
 */
export const rentEndRoutes = {
  // Nothing opens it: "BillLogicFreedom" and "BillLogicCountry" draw this page, and fill it.
  Bill: {
    getComponent: async () => (await import('./Bill/Bill')).Bill,
    options: header('the_trip_expenses'),
  },
  BillLogicFreedom: {
    getComponent: async () => (await import('./BillLogicFreedom/BillLogicFreedom')).BillLogicFreedom,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  BillLogicCountry: {
    getComponent: async () => (await import('./BillLogicCountry/BillLogicCountry')).BillLogicCountry,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  SubscribeCancel: {
    // The swipe back is off here too, as hiding the back button would not stop it. The flag
    // follows the spread, so it wins over whatever header returns.
    getComponent: async () => (await import('./SubscribeCancel/SubscribeCancel')).SubscribeCancel,
    options: { ...header('cancellation', { back: false }), gestureEnabled: false },
  },
  // Nothing opens it: "RentFinishLogicFreedom" and "RentFinishLogicCountry" draw this page, and fill it.
  RentFinish: {
    getComponent: async () => (await import('./RentFinish/RentFinish')).RentFinish,
    options: header('the_end_of_the_lease'),
  },
  FinishedSubscribe: {
    // No options here, unlike in the other entries: this route asks for no titled header.
    getComponent: async () => (await import('./FinishedSubscribe/FinishedSubscribe')).FinishedSubscribe,
  },
  ExtendSubscribe: {
    getComponent: async () => (await import('./ExtendSubscribe/ExtendSubscribe')).ExtendSubscribe,
    options: header('change_period'),
  },
  RentDateChangeFreedom: {
    getComponent: async () =>
      (await import('./RentDateChangeFreedom/RentDateChangeFreedom')).RentDateChangeFreedom,
    options: header('the_subscription_start_date'),
  },
  RentDateChangeCountry: {
    getComponent: async () =>
      (await import('./RentDateChangeCountry/RentDateChangeCountry')).RentDateChangeCountry,
    options: header('the_subscription_start_date'),
  },
  RentFinishLogicFreedom: {
    // This route and the next take two exports of one module, so loading either brings the code of
    // both.
    getComponent: async () => (await import('./RentFinish/FinishByLocation')).RentFinishFreedomCountry,
    options: header('the_end_of_the_lease'),
  },
  RentFinishLogicCountry: {
    getComponent: async () => (await import('./RentFinish/FinishByLocation')).RentFinishLogicCountry,
    options: header('the_end_of_the_lease'),
  },
  RentExtendCalendarCountry: {
    getComponent: async () =>
      (await import('./RentExtendCalendarCountry/RentExtendCalendarCountry')).RentExtendCalendarCountry,
    options: header('renew_your_subscription'),
  },
  ExtendSubscribeWebview: {
    getComponent: async () =>
      (await import('./ExtendSubscribeWebview/ExtendSubscribeWebview')).ExtendSubscribeWebview,
    options: header('subscription_agreement'),
  },
  ExtendVavovaSubscribe: {
    getComponent: async () =>
      (await import('./ExtendVavovaSubscribe/ExtendVavovaSubscribe')).ExtendVavovaSubscribe,
    options: header('extend_subscribe'),
  },
  ZoneExtendCountryList: {
    getComponent: async () =>
      (await import('./ZoneExtendCountryList/ZoneExtendCountryList')).ZoneExtendCountryList,
    options: header('zone_extend_title'),
  },
  RatingOfService: {
    getComponent: async () => (await import('./RatingOfService/RatingOfService')).RatingOfService,
    options: header('rating_of_service', { back: false }),
  },
} satisfies RouteTable;
