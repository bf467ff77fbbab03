/*
 * Names of the routes whose surroundings differ from the usual. The element types let the compiler
 * reject a misspelt or removed route.
 */
import type { InnerRouteName, RouteName } from '@/base/ScreenProps';

export const ROUTES_NO_HEADER: readonly RouteName[] = [
  'Init',
  'Greetings',
  'Onboarding',
  'Error',
  'LegalStatus',
  'KYCSuccess',
  'HomeDrawer',
  'KYCFail',
  'Congratulations',
  'RentStart',
  'RentGoing',
  'LegalEntityPaymentWait',
  'FinishedSubscribe',
  'LegalEntityRegistrationFail',
  'AccountDeletionNotice',
  'RentMapModel',
];

/**
 * Inner routes, which `RouteTable` keeps out of the root stack; `getIsHideHeader` checks them
 * together with the list above.
 */
export const DRAWERS_STACKS_NO_HEADER: readonly InnerRouteName[] = [
  'Home',
  'RentStartStack',
  'RentGoingStack',
];

/** Their pictures reach under the status bar, whose signs are white there. */
export const ROUTES_WITH_TRANSPARENT_STATUS_BAR: readonly RouteName[] = [
  'Home',
  'HomeDrawer',
  'Greetings',
  'Onboarding',
  'LegalEntityPaymentWait',
  'NewRentBonusWelcome',
  'PriorityRentWelcome',
];
