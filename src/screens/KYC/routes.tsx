import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/NavBackBtn';
import { header } from '@/shared/header';

export const kycRoutes = {
  LegalEntityPaymentWait: {
    getComponent: () =>
      require('./LegalEntityPaymentWait/LegalEntityPaymentWaitScreen').LegalEntityPaymentWaitScreen,
  },
  LegalEntityRegistrationFail: {
    getComponent: () =>
      require('./LegalEntityRegistrationFail/LegalEntityRegistrationFailScreen')
        .LegalEntityRegistrationFailScreen,
  },
  Photos: {
    getComponent: () => require('./Photos/PhotosScreen').PhotosScreen,
    options: header('photo'),
  },
  KYCPassport: {
    getComponent: () => require('./KYCPassport/KYCPassportScreen').KYCPassportScreen,
    options: ({ route }) => header(route.params?.title ?? 'take_a_photo_of_your_documents', { home: true }),
  },
  CompanySearch: {
    getComponent: () => require('./CompanySearch/CompanySearchScreen').CompanySearchScreen,
    options: ({ route }) => ({
      ...header('input_taxIdentificationNumber'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.onBackButtonPress?.()} />,
    }),
  },
  BankSearch: {
    getComponent: () => require('./BankSearch/BankSearchScreen').BankSearchScreen,
    options: header('bank_data'),
  },
  KYCLegalEntityCard: {
    getComponent: () => require('./KYCLegalEntityCard/KYCLegalEntityCardScreen').KYCLegalEntityCardScreen,
    options: header('legalEntityData'),
  },
  BankCard: {
    getComponent: () => require('./BankCard/BankCardScreen').BankCardScreen,
    options: header('bankName'),
  },
  ContactsCard: {
    getComponent: () => require('./ContactsCard/ContactsCardScreen').ContactsCardScreen,
    options: header('contacts'),
  },
  KYCEmail: {
    getComponent: () => require('./KYCEmail/KYCEmailScreen').KYCEmailScreen,
    options: header('email'),
  },
  Camera: {
    getComponent: () => require('./Camera/CameraScreen').CameraScreen,
    options: ({ route }) => header(route.params?.title || 'camera'),
  },
  KYCWait: {
    getComponent: () => require('./KYCWait/KYCWaitScreen').KYCWaitScreen,
    options: header('there_is_a_check_of_documents', { home: true }),
  },
  KYCRedo: {
    getComponent: () => require('./KYCRedo/KYCRedoScreen').KYCRedoScreen,
    options: header('documents_title'),
  },
  KYCSuccess: {
    getComponent: () => require('./KYCSuccess/KYCSuccessScreen').KYCSuccessScreen,
  },
  KYCFail: {
    getComponent: () => require('./KYCFail/KYCFailScreen').KYCFailScreen,
  },
  UserInGroupUnderAge: {
    getComponent: () => require('./UserInGroupUnderAge/UserInGroupUnderAgeScreen').UserInGroupUnderAgeScreen,
    options: header('sorry'),
  },
  LegalStatus: {
    getComponent: () => require('./LegalStatus/LegalStatusScreen').LegalStatusScreen,
  },
} satisfies RouteTable;
