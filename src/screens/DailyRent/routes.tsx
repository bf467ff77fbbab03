import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const dailyRentRoutes = {
  RentMapModel: {
    getComponent: () => require('./RentMapModel/RentMapModelScreen').RentMapModelScreen,
    options: { gestureEnabled: false },
  },
  RentCalendarCountry: {
    getComponent: () => require('./RentCalendarCountry/RentCalendarCountryScreen').RentCalendarCountryScreen,
    options: header('time_start_session', { home: true }),
  },
  RentContractCountry: {
    getComponent: () => require('./RentContractCountry/RentContractCountryScreen').RentContractCountryScreen,
    options: header('subscription_agreement', { home: true }),
  },
  RentCountryOptions: {
    getComponent: () => require('./RentCountryOptions/RentCountryOptionsScreen').RentCountryOptionsScreen,
    options: header('options', { home: true }),
  },
} satisfies RouteTable;
