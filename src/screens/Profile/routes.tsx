import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const profileRoutes = {
  // Nothing opens it: "SwitchDrivingList" shows the history in a tab.
  RentHistory: {
    getComponent: async () => (await import('@/shared/rents/RentHistory')).RentHistory,
    options: header('vavova_history', { home: true }),
  },
  Profile: {
    getComponent: async () => (await import('./Profile/Profile')).Profile,
    options: header('personal_data', { home: true }),
  },
  // Nothing opens it, and nothing else shows the photos that the service has.
  ProfileDoc: {
    getComponent: async () => (await import('./ProfileDoc/ProfileDoc')).ProfileDoc,
    options: header('documents'),
  },
  Settings: {
    getComponent: async () => (await import('./Settings/Settings')).Settings,
    options: header('settings', { home: true }),
  },
  PromoCodes: {
    getComponent: async () => (await import('./PromoCodes/PromoCodes')).PromoCodes,
    options: header('promo_codes', { home: true }),
  },
  // Nothing opens it: it switches remote logging, and the service has no address for logs yet.
  DebugScreen: {
    getComponent: async () => (await import('./DebugScreen/DebugScreen')).DebugScreen,
    options: header('debug'),
  },
  Documents: {
    getComponent: async () => (await import('./Documents/Documents')).Documents,
    options: header('documents', { home: true }),
  },
  InsurancePolicy: {
    getComponent: async () => (await import('./InsurancePolicies/InsurancePolicies')).InsurancePolicies,
    options: header('insurance_policies'),
  },
  AccountDeletionNotice: {
    getComponent: async () =>
      (await import('./AccountDeletionNotice/AccountDeletionNotice')).AccountDeletionNotice,
  },
} satisfies RouteTable;
