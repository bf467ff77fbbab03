import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { NavBackBtn } from '@/shared/header/NavBackBtn';

export const kycRoutes = {
  LegalEntityPaymentWait: {
    getComponent: async () =>
      (await import('./LegalEntityPaymentWait/LegalEntityPaymentWait')).LegalEntityPaymentWait,
  },
  // Nothing opens it: photos of a fine open on the page of the fine.
  Photos: {
    getComponent: async () => (await import('./Photos/Photos')).Photos,
    options: header('photo'),
  },
  KYCPassport: {
    getComponent: async () => (await import('./KYCPassport/KYCPassport')).KYCPassport,
    options: ({ route }) => header(route.params?.title ?? 'take_a_photo_of_your_documents', { home: true }),
  },

  // A company's registration, which nothing opens: whoever signs in registers as a person. Companies that the service
  // knows already are led on by `legalEntitiesInitialize`.
  LegalStatus: {
    getComponent: async () => (await import('./LegalStatus/LegalStatus')).LegalStatus,
  },
  CompanySearch: {
    getComponent: async () => (await import('./CompanySearch/CompanySearch')).CompanySearch,
    options: ({ route }) => ({
      ...header('input_taxIdentificationNumber'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.onBackButtonPress?.()} />,
    }),
  },
  BankSearch: {
    getComponent: async () => (await import('./BankSearch/BankSearch')).BankSearch,
    options: header('bank_data'),
  },
  KYCLegalEntityCard: {
    getComponent: async () => (await import('./KYCLegalEntityCard/KYCLegalEntityCard')).KYCLegalEntityCard,
    options: header('legalEntityData'),
  },
  BankCard: {
    getComponent: async () => (await import('./BankCard/BankCard')).BankCard,
    options: header('bankName'),
  },
  ContactsCard: {
    getComponent: async () => (await import('./ContactsCard/ContactsCard')).ContactsCard,
    options: header('contacts'),
  },
  LegalEntityRegistrationFail: {
    getComponent: async () =>
      (await import('./LegalEntityRegistrationFail/LegalEntityRegistrationFail')).LegalEntityRegistrationFail,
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
  // Nothing opens it: whoever has to take photos again is led to "KYCPassport".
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
  // Nothing opens it: every refusal leads to "KYCFail".
  UserInGroupUnderAge: {
    getComponent: async () => (await import('./UserInGroupUnderAge/UserInGroupUnderAge')).UserInGroupUnderAge,
    options: header('sorry'),
  },
} satisfies RouteTable;
