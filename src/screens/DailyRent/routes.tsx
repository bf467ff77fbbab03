/*
 * Maps the daily rent routes to their screens and header options. Each `getComponent` imports its
 * module only when called, so the table itself loads none of the screens.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * `satisfies` checks the table against `RouteTable` and still keeps the exact route names in its
 * type.
 */
export const dailyRentRoutes = {
  RentMapModel: {
    // The swipe back is off here, so a sideways swipe over the cards can't leave the screen.
    getComponent: async () => (await import('./RentMapModel/RentCountryMap')).RentCountryMap,
    options: { gestureEnabled: false },
  },
  RentCalendarCountry: {
    getComponent: async () => (await import('./RentCalendarCountry/RentCalendarCountry')).RentCalendarCountry,
    options: header('time_start_session', { home: true }),
  },
  RentContractCountry: {
    getComponent: async () => (await import('./RentContractCountry/RentContractCountry')).RentContractCountry,
    options: header('subscription_agreement', { home: true }),
  },
  RentCountryOptions: {
    getComponent: async () => (await import('./RentCountryOptions/RentCountryOptions')).RentCountryOptions,
    options: header('options', { home: true }),
  },
} satisfies RouteTable;
