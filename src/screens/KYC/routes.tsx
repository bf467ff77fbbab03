import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const kycRoutes = {
  LegalEntityPaymentWait: {
    getComponent: () => ScreenPlaceholder,
  },
  LegalEntityRegistrationFail: {
    getComponent: () => ScreenPlaceholder,
  },
  Photos: {
    getComponent: () => require('./Photos/Photos').Photos,
    options: header('photo'),
  },
  KYCPassport: {
    getComponent: () => require('./KYCPassport/KYCPassport').KYCPassport,
    options: ({ route }) => header(route.params?.title ?? 'take_a_photo_of_your_documents', { home: true }),
  },
  CompanySearch: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => ({
      ...header('input_taxIdentificationNumber'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.onBackButtonPress?.()} />,
    }),
  },
  BankSearch: {
    getComponent: () => ScreenPlaceholder,
    options: header('bank_data'),
  },
  KYCLegalEntityCard: {
    getComponent: () => ScreenPlaceholder,
    options: header('legalEntityData'),
  },
  BankCard: {
    getComponent: () => ScreenPlaceholder,
    options: header('bankName'),
  },
  ContactsCard: {
    getComponent: () => ScreenPlaceholder,
    options: header('contacts'),
  },
  KYCEmail: {
    getComponent: () => require('./KYCEmail/KYCEmail').KYCEmail,
    options: header('email'),
  },
  Camera: {
    getComponent: () => require('./Camera/Camera').Camera,
    options: ({ route }) => header(route.params?.title || 'camera'),
  },
  KYCWait: {
    getComponent: () => require('./KYCWait/KYCWait').KYCWait,
    options: header('there_is_a_check_of_documents', { home: true }),
  },
  KYCRedo: {
    getComponent: () => require('./KYCRedo/KYCRedo').KYCRedo,
    options: header('documents_title'),
  },
  KYCSuccess: {
    getComponent: () => require('./KYCSuccess/KYCSuccess').KYCSuccess,
  },
  KYCFail: {
    getComponent: () => require('./KYCFail/KYCFail').KYCFail,
  },
  UserInGroupUnderAge: {
    getComponent: () => require('./UserInGroupUnderAge/UserInGroupUnderAge').UserInGroupUnderAge,
    options: header('sorry'),
  },
  LegalStatus: {
    getComponent: () => ScreenPlaceholder,
  },
} satisfies RouteTable;
