import { ownNames } from './ownNames';
import type { ValueOf } from './ValueOf';

/** Statuses of a rent, `status_session`. */
export const DRIVING_STATUSES = ownNames(
  'CREATED',
  'CHECKING',
  'STARTED',
  'WAIT_HALF_SESSION_START',
  'WAIT_PROLONGED_SESSION_START',
  'END_SESSION',
  'END_SESSION_EARLY',
  'PROLONGED',
  'WAIT_PROLONG',
  'WAIT_START',
  'DELIVERY',
  'CANCEL',
);
export type DrivingStatus = ValueOf<typeof DRIVING_STATUSES>;

export const DRIVING_MESSAGES = { SESSION_NOT_FOUND: 'session_not_found' } as const;

/** The first record of an end bill chooses the bill's screen. */
export const END_SESSION_TYPES = ownNames('END_FREEDOM', 'END_COUNTRY', 'DEBT_CANCEL_RENT');

/** Of a month or day in an extension calendar: it may still be added. */
export const SUBSCRIPTION_EXTEND_STATUSES = ownNames('POSSIBLE');

/** A pre-booked rent has to start at least this many whole days from now. */
export const MIN_DAYS_PREBOOK_AVAILABLE = 4;

/** Without an own rent the calendar of a pre-booking begins this many days after today. */
export const RENT_REOPEN_START_ADD_DAYS = 4;

/** Farthest `distance` from the dealership at which a rent can be finished. */
export const RENT_FINISH_PLACE_DISTANCE_DELTA = 300;

/** Kilometres a day. */
export const COUNTRY_DAILY_MILEAGE = 250;

/** Kilometres a month. */
export const VAVOVA_MONTH_MILEAGE = 2500;
