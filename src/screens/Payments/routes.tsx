import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/NavBackBtn';
import { header } from '@/shared/header';

export const paymentsRoutes = {
  Payment: {
    getComponent: () => require('./Payment/PaymentScreen').PaymentScreen,
    options: ({ navigation }) => ({
      ...header('payment', { home: true }),
      // The contract on the page below has been accepted and cannot be accepted again.
      headerLeft: () => <NavBackBtn onPress={() => navigation.pop(2)} />,
      gestureEnabled: false,
    }),
  },
  PeriodicalPayment: {
    getComponent: () => require('./PeriodicalPayment/PeriodicalPaymentScreen').PeriodicalPaymentScreen,
    options: header('payment'),
  },
  PaymentNew: {
    getComponent: () => require('./PaymentNew/PaymentNewScreen').PaymentNewScreen,
    options: header('payment'),
  },
  DebtPayment: {
    getComponent: () => require('./DebtPayment/DebtPaymentScreen').DebtPaymentScreen,
    options: header('payment'),
  },
  PaymentCenter: {
    getComponent: () => require('./PaymentCenter/PaymentCenterScreen').PaymentCenterScreen,
    options: header('payments'),
  },
  PaymentSchedule: {
    getComponent: () => require('./PaymentSchedule/PaymentScheduleScreen').PaymentScheduleScreen,
    options: header('payment_graph'),
  },
  CreditCardList: {
    getComponent: () => require('./BindedBankCardList/BindedBankCardListScreen').BindedBankCardListScreen,
    options: header('binded_cards'),
  },
  FineList: {
    getComponent: () => require('./FineList/FineListScreen').FineListScreen,
    options: ({ navigation, route }) => ({
      ...header('fines_and_recalculates'),
      headerLeft: () => (
        <NavBackBtn
          onPress={() => {
            route.params?.onGoBack?.();
            navigation.goBack();
          }}
        />
      ),
    }),
  },
  FineDetails: {
    getComponent: () => require('./FineDetails/FineDetailsScreen').FineDetailsScreen,
    options: header('penalty_in_details'),
  },
  RecalculationDetails: {
    getComponent: () =>
      require('./RecalculationDetails/RecalculationDetailsScreen').RecalculationDetailsScreen,
    options: header('recalculation_in_details'),
  },
  KYCCardValidation: {
    getComponent: () => require('./KYCCardValidation/KYCCardValidationScreen').KYCCardValidationScreen,
    options: header('caption_link_card', { home: true }),
  },
  PaymentHistory: {
    getComponent: () => require('./PaymentHistory/PaymentHistoryScreen').PaymentHistoryScreen,
    options: header('payment_history'),
  },
} satisfies RouteTable;
