import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const profileRoutes = {
  RentHistory: {
    getComponent: async () => ScreenPlaceholder,
    options: header('vavova_history', { home: true }),
  },
  Profile: {
    getComponent: async () => ScreenPlaceholder,
    options: header('personal_data', { home: true }),
  },
  ProfileDoc: {
    getComponent: async () => ScreenPlaceholder,
    options: header('documents'),
  },
  Settings: {
    getComponent: async () => ScreenPlaceholder,
    options: header('settings', { home: true }),
  },
  PromoCodes: {
    getComponent: async () => ScreenPlaceholder,
    options: header('promo_codes', { home: true }),
  },
  DebugScreen: {
    getComponent: async () => ScreenPlaceholder,
    options: header('debug'),
  },
  Documents: {
    getComponent: async () => ScreenPlaceholder,
    options: header('documents', { home: true }),
  },
  InsurancePolicy: {
    getComponent: async () => ScreenPlaceholder,
    options: header('insurance_policies'),
  },
  AccountDeletionNotice: {
    getComponent: async () => ScreenPlaceholder,
  },
} satisfies RouteTable;
