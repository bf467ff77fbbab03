import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const kycRoutes = {
  LegalEntityPaymentWait: {
    getComponent: async () => ScreenPlaceholder,
  },
  LegalEntityRegistrationFail: {
    getComponent: async () => ScreenPlaceholder,
  },
  Photos: {
    getComponent: async () => (await import('./Photos/Photos')).Photos,
    options: header('photo'),
  },
  KYCPassport: {
    getComponent: async () => (await import('./KYCPassport/KYCPassport')).KYCPassport,
    options: ({ route }) => header(route.params?.title ?? 'take_a_photo_of_your_documents', { home: true }),
  },
  CompanySearch: {
    getComponent: async () => ScreenPlaceholder,
    options: ({ route }) => ({
      ...header('input_taxIdentificationNumber'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.onBackButtonPress?.()} />,
    }),
  },
  BankSearch: {
    getComponent: async () => ScreenPlaceholder,
    options: header('bank_data'),
  },
  KYCLegalEntityCard: {
    getComponent: async () => ScreenPlaceholder,
    options: header('legalEntityData'),
  },
  BankCard: {
    getComponent: async () => ScreenPlaceholder,
    options: header('bankName'),
  },
  ContactsCard: {
    getComponent: async () => ScreenPlaceholder,
    options: header('contacts'),
  },
  KYCEmail: {
    getComponent: async () => (await import('./KYCEmail/KYCEmail')).KYCEmail,
    options: header('email'),
  },
  Camera: {
    getComponent: async () => (await import('./Camera/Camera')).Camera,
    options: ({ route }) => header(route.params?.title || 'camera'),
  },
  KYCWait: {
    getComponent: async () => (await import('./KYCWait/KYCWait')).KYCWait,
    options: header('there_is_a_check_of_documents', { home: true }),
  },
  KYCRedo: {
    getComponent: async () => (await import('./KYCRedo/KYCRedo')).KYCRedo,
    options: header('documents_title'),
  },
  KYCSuccess: {
    getComponent: async () => (await import('./KYCSuccess/KYCSuccess')).KYCSuccess,
  },
  KYCFail: {
    getComponent: async () => (await import('./KYCFail/KYCFail')).KYCFail,
  },
  UserInGroupUnderAge: {
    getComponent: async () => (await import('./UserInGroupUnderAge/UserInGroupUnderAge')).UserInGroupUnderAge,
    options: header('sorry'),
  },
  LegalStatus: {
    getComponent: async () => ScreenPlaceholder,
  },
} satisfies RouteTable;
