import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const profileRoutes = {
  RentHistory: {
    getComponent: () => ScreenPlaceholder,
    options: header('vavova_history', { home: true }),
  },
  Profile: {
    getComponent: () => ScreenPlaceholder,
    options: header('personal_data', { home: true }),
  },
  ProfileDoc: {
    getComponent: () => ScreenPlaceholder,
    options: header('documents'),
  },
  Settings: {
    getComponent: () => ScreenPlaceholder,
    options: header('settings', { home: true }),
  },
  PromoCodes: {
    getComponent: () => ScreenPlaceholder,
    options: header('promo_codes', { home: true }),
  },
  DebugScreen: {
    getComponent: () => ScreenPlaceholder,
    options: header('debug'),
  },
  Documents: {
    getComponent: () => ScreenPlaceholder,
    options: header('documents', { home: true }),
  },
  InsurancePolicy: {
    getComponent: () => ScreenPlaceholder,
    options: header('insurance_policies'),
  },
  AccountDeletionNotice: {
    getComponent: () => ScreenPlaceholder,
  },
} satisfies RouteTable;
