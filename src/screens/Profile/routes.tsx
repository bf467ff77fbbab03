import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const profileRoutes = {
  RentHistory: {
    getComponent: () => require('./RentHistory/RentHistoryScreen').RentHistoryScreen,
    options: header('vavova_history', { home: true }),
  },
  Profile: {
    getComponent: () => require('./Profile/ProfileScreen').ProfileScreen,
    options: header('personal_data', { home: true }),
  },
  ProfileDoc: {
    getComponent: () => require('./ProfileDoc/ProfileDocScreen').ProfileDocScreen,
    options: header('documents'),
  },
  Settings: {
    getComponent: () => require('./Settings/SettingsScreen').SettingsScreen,
    options: header('settings', { home: true }),
  },
  PromoCodes: {
    getComponent: () => require('./PromoCodes/PromoCodesScreen').PromoCodesScreen,
    options: header('promo_codes', { home: true }),
  },
  DebugScreen: {
    getComponent: () => require('./DebugScreen/DebugScreenScreen').DebugScreenScreen,
    options: header('debug'),
  },
  Documents: {
    getComponent: () => require('./Documents/DocumentsScreen').DocumentsScreen,
    options: header('documents', { home: true }),
  },
  InsurancePolicy: {
    getComponent: () => require('./InsurancePolicies/InsurancePoliciesScreen').InsurancePoliciesScreen,
    options: header('insurance_policies'),
  },
  AccountDeletionNotice: {
    getComponent: () =>
      require('./AccountDeletionNotice/AccountDeletionNoticeScreen').AccountDeletionNoticeScreen,
  },
} satisfies RouteTable;
