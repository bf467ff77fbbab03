import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const rentEndRoutes = {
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
    getComponent: async () => ScreenPlaceholder,
    options: header('cancellation', { back: false }),
  },
  RentFinish: {
    getComponent: async () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  FinishedSubscribe: {
    getComponent: async () => ScreenPlaceholder,
  },
  ExtendSubscribe: {
    getComponent: async () => ScreenPlaceholder,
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
    getComponent: async () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  RentFinishLogicCountry: {
    getComponent: async () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  RentExtendCalendarCountry: {
    getComponent: async () => ScreenPlaceholder,
    options: header('renew_your_subscription'),
  },
  ExtendSubscribeWebview: {
    getComponent: async () =>
      (await import('./ExtendSubscribeWebview/ExtendSubscribeWebview')).ExtendSubscribeWebview,
    options: header('subscription_agreement'),
  },
  ExtendVavovaSubscribe: {
    getComponent: async () => ScreenPlaceholder,
    options: header('extend_subscribe'),
  },
  ZoneExtendCountryList: {
    getComponent: async () => ScreenPlaceholder,
    options: header('zone_extend_title'),
  },
  RatingOfService: {
    getComponent: async () => ScreenPlaceholder,
    options: header('rating_of_service', { back: false }),
  },
} satisfies RouteTable;
