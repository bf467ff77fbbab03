import { ownNames } from './ownNames';
import type { ValueOf } from './ValueOf';
import { withReverseLookup } from './withReverseLookup';

/** Kinds of a debt, `debtType` of a debt and `type` of an end bill. */
export const DEBT_STATUSES = {
  ...ownNames(
    'DEBT_DAMAGE',
    'END_COUNTRY',
    'DEBT_MILEAGE',
    'DEBT_EVACUATION',
    'DEBT_END_COUNTRY',
    'DEBT_CANCEL_RENT',
    'DEBT_END_MILEAGE',
    'REQUEST_CHANGE_PRICE',
    'DEBT_END_SESSION_EARLY',
    'DEBT_LOSS_OF_ACCESSORES',
  ),
  DEBT_END_COUNTRY_GASOLINE: 'DEBT_END_COUNTRY_gasoline',
  DEBT_END_COUNTRY_MILEAGE: 'DEBT_END_COUNTRY_mileage',
  DEBT_END_COUNTRY_DAYS_DEBT: 'DEBT_END_COUNTRY_days_debt',
  ...ownNames(
    'DEBT_FOR_CONTRACT',
    'END_PROLONG_ALARM_WARNING',
    'END_PROLONG_ALARM_INFO',
    'DEBT_ID20',
    'DEBT_TRANSPORTATION_OF_TIRES',
    'END_PROLONG_ALARM_DANGER',
    'OVERDUE_CHECK_STATUS',
    'FREEDOM_END_ALARM',
    'END_TIME',
    'MONTH_PAYMENT',
  ),
} as const;

/** @public Notices of a rent, by level and subject. */
export const ALARM_STATUSES = ownNames(
  'INFO_REQUEST_CHANGE_PRICE',
  'INFO_DEBT_EVACUATION',
  'WARNING_SERVICE_DEBT',
  'INFO_DEBT_END_COUNTRY',
  'INFO_SERVICE_DEBT',
  'INFO_DEBT_MILEAGE',
  'INFO_DEBT_END_SESSION_EARLY',
  'WARNING',
  'INFO_DEBT_CANCEL_RENT',
  'DANGER',
  'INFO_DEBT_END_MILEAGE',
  'INFO',
  'INFO_DEBT_DAMAGE',
  'INFO_DEBT_TRANSPORTATION_OF_TIRES',
  'DANGER_SERVICE_DEBT',
  'INFO_DEBT_ID20',
  'INFO_DEBT_LOSS_OF_ACCESSORES',
  'INFO_DEBT_FOR_CONTRACT',
);

export const DEBT_TYPES = ownNames('FINE', 'RECALCULATION');
export type DebtType = ValueOf<typeof DEBT_TYPES>;

/** What the payment screen is paying for. */
export const TYPES_OF_PAYMENT = withReverseLookup({ COUNTRY: 0, COUNTRY_EXTEND: 1, DEBT_CANCEL_RENT: 3 });

/** Who pays. */
export const PAYMENT_METHOD = withReverseLookup({ LEGAL_ENTITY: 0, NATURAL_PERSON: 1 });

/** @public `printPrice` writes the sign. */
export const PAYMENT_SYMBOL = { RUBLE: '₽' } as const;
