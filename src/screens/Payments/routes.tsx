/*
 * Maps each payment route name to a loader and its header options. A loader is an async function
 * around a dynamic import that picks out one named export, so the screen's module is requested
 * when the loader is called, not when the table is read. The options are the other way round:
 * header() runs at once, while this module is evaluated.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * `satisfies` checks the entries against RouteTable but keeps the exact keys in the type, so types
 * derived from the table still know the route names.
 */
export const paymentsRoutes = {
  Payment: {
    // In the options below, gestureEnabled follows the spread, so its false wins over whatever
    // header() returns.
    getComponent: async () => (await import('./Payment/Payment')).Payment,
    // The ways back are the screen's own, and there is none for the finger.
    options: { ...header('payment', { home: true }), gestureEnabled: false },
  },
  PeriodicalPayment: {
    getComponent: async () => (await import('./PeriodicalPayment/PeriodicalPayment')).PeriodicalPayment,
    options: header('payment'),
  },
  PaymentNew: {
    getComponent: async () => (await import('./PaymentNew/PaymentNew')).PaymentNew,
    options: header('payment'),
  },
  DebtPayment: {
    getComponent: async () => (await import('./DebtPayment/DebtPayment')).DebtPayment,
    options: header('payment'),
  },
  PaymentCenter: {
    getComponent: async () => (await import('./PaymentCenter/PaymentCenter')).PaymentCenter,
    options: header('payments'),
  },
  PaymentSchedule: {
    getComponent: async () => (await import('./PaymentSchedule/PaymentSchedule')).PaymentSchedule,
    options: header('payment_graph'),
  },
  CreditCardList: {
    // Folder and route share one name, module and export another; a search has to try both.
    getComponent: async () => (await import('./CreditCardList/BindedBankCardList')).BindedBankCardList,
    options: header('binded_cards'),
  },
  FineList: {
    getComponent: async () => (await import('./FineList/FineList')).FineList,
    options: header('fines_and_recalculates'),
  },
  FineDetails: {
    getComponent: async () => (await import('./FineDetails/FineDetails')).FineDetails,
    options: header('penalty_in_details'),
  },
  RecalculationDetails: {
    getComponent: async () =>
      (await import('./RecalculationDetails/RecalculationDetails')).RecalculationDetails,
    options: header('recalculation_in_details'),
  },
  KYCCardValidation: {
    getComponent: async () => (await import('./KYCCardValidation/KYCCardValidation')).KYCCardValidation,
    options: header('caption_link_card', { home: true }),
  },
  PaymentHistory: {
    getComponent: async () => (await import('./PaymentHistory/PaymentHistory')).PaymentHistory,
    options: header('payment_history'),
  },
} satisfies RouteTable;
