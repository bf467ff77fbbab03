import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const tireFittingRoutes = {
  TireFittingWelcome: {
    getComponent: () => require('./TFWelcome/TFWelcomeScreen').TFWelcomeScreen,
    options: header('it_is_important', { home: true }),
  },
  TireFittingMain: {
    getComponent: () => require('./TFMain/TFMainScreen').TFMainScreen,
    options: header('booking_for_tire_fitting'),
  },
  TireFittingDate: {
    getComponent: () => require('./TFDate/TFDateScreen').TFDateScreen,
    options: header('recording_date', { home: true }),
  },
  TireFittingTime: {
    getComponent: () => require('./TFTime/TFTimeScreen').TFTimeScreen,
    options: header('tire_fitting_time', { home: true }),
  },
  TireFittingRegistration: {
    getComponent: () => require('./TFRegistration/TFRegistrationScreen').TFRegistrationScreen,
    options: header('booking_for_tire_fitting', { home: true }),
  },
  TireFittingFeedback: {
    getComponent: () => require('./TFFeedback/TFFeedbackScreen').TFFeedbackScreen,
    options: header('feedback'),
  },
} satisfies RouteTable;
