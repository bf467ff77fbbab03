import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const rentEndRoutes = {
  Bill: {
    getComponent: () => require('./Bill/BillScreen').BillScreen,
    options: header('the_trip_expenses'),
  },
  BillLogicFreedom: {
    getComponent: () => require('./BillLogicFreedom/BillLogicFreedomScreen').BillLogicFreedomScreen,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  BillLogicCountry: {
    getComponent: () => require('./BillLogicCountry/BillLogicCountryScreen').BillLogicCountryScreen,
    options: header('the_trip_expenses', { home: true, back: false }),
  },
  SubscribeCancel: {
    getComponent: () => require('./SubscribeCancel/SubscribeCancelScreen').SubscribeCancelScreen,
    options: header('cancellation', { back: false }),
  },
  RentFinish: {
    getComponent: () => require('./RentFinish/RentFinishScreen').RentFinishScreen,
    options: header('the_end_of_the_lease'),
  },
  FinishedSubscribe: {
    getComponent: () => require('./FinishedSubscribe/FinishedSubscribeScreen').FinishedSubscribeScreen,
  },
  ExtendSubscribe: {
    getComponent: () => require('./ExtendSubscribe/ExtendSubscribeScreen').ExtendSubscribeScreen,
    options: header('change_period'),
  },
  RentDateChangeFreedom: {
    getComponent: () =>
      require('./RentDateChangeFreedom/RentDateChangeFreedomScreen').RentDateChangeFreedomScreen,
    options: header('the_subscription_start_date'),
  },
  RentDateChangeCountry: {
    getComponent: () =>
      require('./RentDateChangeCountry/RentDateChangeCountryScreen').RentDateChangeCountryScreen,
    options: header('the_subscription_start_date'),
  },
  RentFinishLogicFreedom: {
    getComponent: () =>
      require('./RentFinishLogicFreedom/RentFinishLogicFreedomScreen').RentFinishLogicFreedomScreen,
    options: header('the_end_of_the_lease'),
  },
  RentFinishLogicCountry: {
    getComponent: () =>
      require('./RentFinishLogicCountry/RentFinishLogicCountryScreen').RentFinishLogicCountryScreen,
    options: header('the_end_of_the_lease'),
  },
  RentExtendCalendarCountry: {
    getComponent: () =>
      require('./RentExtendCalendarCountry/RentExtendCalendarCountryScreen').RentExtendCalendarCountryScreen,
    options: header('renew_your_subscription'),
  },
  ExtendSubscribeWebview: {
    getComponent: () =>
      require('./ExtendSubscribeWebview/ExtendSubscribeWebviewScreen').ExtendSubscribeWebviewScreen,
    options: header('subscription_agreement'),
  },
  ExtendVavovaSubscribe: {
    getComponent: () =>
      require('./ExtendVavovaSubscribe/ExtendVavovaSubscribeScreen').ExtendVavovaSubscribeScreen,
    options: header('extend_subscribe'),
  },
  ZoneExtendCountryList: {
    getComponent: () =>
      require('./ZoneExtendCountryList/ZoneExtendCountryListScreen').ZoneExtendCountryListScreen,
    options: header('zone_extend_title'),
  },
  RatingOfService: {
    getComponent: () => require('./RatingOfService/RatingOfServiceScreen').RatingOfServiceScreen,
    options: header('rating_of_service', { back: false }),
  },
} satisfies RouteTable;
