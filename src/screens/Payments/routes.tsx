import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const paymentsRoutes = {
  Payment: {
    getComponent: () => ScreenPlaceholder,
    options: ({ navigation }) => ({
      ...header('payment', { home: true }),
      // The contract on the page below has been accepted and cannot be accepted again.
      headerLeft: () => <NavBackBtn onPress={() => navigation.pop(2)} />,
      gestureEnabled: false,
    }),
  },
  PeriodicalPayment: {
    getComponent: () => ScreenPlaceholder,
    options: header('payment'),
  },
  PaymentNew: {
    getComponent: () => ScreenPlaceholder,
    options: header('payment'),
  },
  DebtPayment: {
    getComponent: () => ScreenPlaceholder,
    options: header('payment'),
  },
  PaymentCenter: {
    getComponent: () => ScreenPlaceholder,
    options: header('payments'),
  },
  PaymentSchedule: {
    getComponent: () => ScreenPlaceholder,
    options: header('payment_graph'),
  },
  CreditCardList: {
    getComponent: () => ScreenPlaceholder,
    options: header('binded_cards'),
  },
  FineList: {
    getComponent: () => ScreenPlaceholder,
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
    getComponent: () => ScreenPlaceholder,
    options: header('penalty_in_details'),
  },
  RecalculationDetails: {
    getComponent: () => ScreenPlaceholder,
    options: header('recalculation_in_details'),
  },
  KYCCardValidation: {
    getComponent: () => require('./KYCCardValidation/KYCCardValidation').KYCCardValidation,
    options: header('caption_link_card', { home: true }),
  },
  PaymentHistory: {
    getComponent: () => ScreenPlaceholder,
    options: header('payment_history'),
  },
} satisfies RouteTable;
