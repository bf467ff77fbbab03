import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const tireFittingRoutes = {
  TireFittingWelcome: {
    getComponent: async () => ScreenPlaceholder,
    options: header('it_is_important', { home: true }),
  },
  TireFittingMain: {
    getComponent: async () => ScreenPlaceholder,
    options: header('booking_for_tire_fitting'),
  },
  TireFittingDate: {
    getComponent: async () => ScreenPlaceholder,
    options: header('recording_date', { home: true }),
  },
  TireFittingTime: {
    getComponent: async () => ScreenPlaceholder,
    options: header('tire_fitting_time', { home: true }),
  },
  TireFittingRegistration: {
    getComponent: async () => ScreenPlaceholder,
    options: header('booking_for_tire_fitting', { home: true }),
  },
  TireFittingFeedback: {
    getComponent: async () => ScreenPlaceholder,
    options: header('feedback'),
  },
} satisfies RouteTable;
