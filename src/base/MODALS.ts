import { ownNames } from './ownNames';

/** Names of the dialogs that share one place on the screen: one of them is open at a time. */
export const MODALS = {
  ...ownNames('EXTEND_SUBSCRIBE', 'EXTEND_SUBSCRIPTION_ERROR', 'FREEDOM_FINISH_EXPIRED'),
  COUNTRY_FINISH_EXPIRED: 'VAVOVA_FINISH_EXPIRED',
  ...ownNames(
    'BONUS_MILEAGE_BANNER',
    'USER_DOCUMENTS',
    'ADDITIONAL_DRIVERS_INVITES',
    'ADDITIONAL_PERIOD_APPLICATIONS',
    'NEWS_POPUP',
    'PIN_CODE',
  ),
} as const;
