/*
 * Ties each route name of tire fitting to a loader of its screen and to the options of its header.
 * A screen's module is imported when its loader is called, and the loader gives the component
 * itself, not the module.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * The keys have to be the names in routeParams.ts, which the screens pass to `navigate`.
 * `satisfies` checks the shape and keeps the exact keys in the type.
 */
export const tireFittingRoutes = {
  TireFittingWelcome: {
    getComponent: async () => (await import('./TireFittingWelcome/TFWelcome')).TFWelcome,
    options: header('it_is_important', { home: true }),
  },
  TireFittingMain: {
    getComponent: async () => (await import('./TireFittingMain/TFMain')).TFMain,
    options: header('booking_for_tire_fitting'),
  },
  TireFittingDate: {
    getComponent: async () => (await import('./TireFittingDate/TFDate')).TFDate,
    options: header('recording_date', { home: true }),
  },
  TireFittingTime: {
    getComponent: async () => (await import('./TireFittingTime/TFTime')).TFTime,
    options: header('tire_fitting_time', { home: true }),
  },
  TireFittingRegistration: {
    getComponent: async () => (await import('./TireFittingRegistration/TFRegistration')).TFRegistration,
    options: header('booking_for_tire_fitting', { home: true }),
  },
  TireFittingFeedback: {
    getComponent: async () => (await import('./TireFittingFeedback/TFFeedback')).TFFeedback,
    options: header('feedback'),
  },
} satisfies RouteTable;
