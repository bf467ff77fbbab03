import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const dailyRentRoutes = {
  RentMapModel: {
    getComponent: () => ScreenPlaceholder,
    options: { gestureEnabled: false },
  },
  RentCalendarCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('time_start_session', { home: true }),
  },
  RentContractCountry: {
    getComponent: () => ScreenPlaceholder,
    options: header('subscription_agreement', { home: true }),
  },
  RentCountryOptions: {
    getComponent: () => ScreenPlaceholder,
    options: header('options', { home: true }),
  },
} satisfies RouteTable;
