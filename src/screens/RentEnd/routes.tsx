import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const rentEndRoutes = {
  Bill: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_trip_expenses'),
  },
  BillLogicFreedom: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  BillLogicCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  SubscribeCancel: {
    getComponent: () => ScreenPlaceholder,
    options: header('cancellation', { back: false }),
  },
  RentFinish: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  FinishedSubscribe: {
    getComponent: () => ScreenPlaceholder,
  },
  ExtendSubscribe: {
    getComponent: () => ScreenPlaceholder,
    options: header('change_period'),
  },
  RentDateChangeFreedom: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_start_date'),
  },
  RentDateChangeCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_start_date'),
  },
  RentFinishLogicFreedom: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  RentFinishLogicCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_end_of_the_lease'),
  },
  RentExtendCalendarCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('renew_your_subscription'),
  },
  ExtendSubscribeWebview: {
    getComponent: () => ScreenPlaceholder,
    options: header('subscription_agreement'),
  },
  ExtendVavovaSubscribe: {
    getComponent: () => ScreenPlaceholder,
    options: header('extend_subscribe'),
  },
  ZoneExtendCountryList: {
    getComponent: () => ScreenPlaceholder,
    options: header('zone_extend_title'),
  },
  RatingOfService: {
    getComponent: () => ScreenPlaceholder,
    options: header('rating_of_service', { back: false }),
  },
} satisfies RouteTable;
