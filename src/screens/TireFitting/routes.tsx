import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const tireFittingRoutes = {
  TireFittingWelcome: {
    getComponent: () => ScreenPlaceholder,
    options: header('it_is_important', { home: true }),
  },
  TireFittingMain: {
    getComponent: () => ScreenPlaceholder,
    options: header('booking_for_tire_fitting'),
  },
  TireFittingDate: {
    getComponent: () => ScreenPlaceholder,
    options: header('recording_date', { home: true }),
  },
  TireFittingTime: {
    getComponent: () => ScreenPlaceholder,
    options: header('tire_fitting_time', { home: true }),
  },
  TireFittingRegistration: {
    getComponent: () => ScreenPlaceholder,
    options: header('booking_for_tire_fitting', { home: true }),
  },
  TireFittingFeedback: {
    getComponent: () => ScreenPlaceholder,
    options: header('feedback'),
  },
} satisfies RouteTable;
