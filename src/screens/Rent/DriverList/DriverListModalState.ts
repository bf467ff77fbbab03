/*
 * Names the dialogs of the drivers page and holds the content of those that merely inform. An
 * answer from the service passes through getRefusalModal, which turns its message into a dialog
 * name; DRIVER_NOTICES then gives the texts for that name. Keeping both as tables means that a new
 * refusal needs a name, a notice and a line in refusals, but no new branch.
 */
import { SecondDriverResponseMessageEnum } from '@/api/drivers';
import { ownNames } from '@/base/ownNames';
import type { ValueOf } from '@/base/ValueOf';
import type { LocaleKey } from '@packages/localisation';

/** The dialogs of the page. One is open at a time. */
export const DriverListModalState = ownNames(
  'ADD_DRIVER',
  'DRIVER_USER_DELETED',
  'DRIVER_ADDED_SUCCESSFULLY',
  'ERROR_ADDING_DRIVER',
  'DRIVER_NOT_APPROVED',
  'DRIVER_NOT_FOUND',
  'DRIVER_OWNER_OF_RENT',
  'DRIVER_EXISTS',
  'MAX_RENT_LIMIT',
  'DRIVER_MAX_RENT_LIMIT',
  'DRIVER_ACCESS_DENIED',
  'REMOVE_DRIVER',
  'REMOVE_DRIVER_SUCCESS',
  'DRIVER_ADD_DISABLED',
);
/**
 * The union of the names above, so a misspelt dialog fails to compile.
 */
export type DriverListModal = ValueOf<typeof DriverListModalState>;

/** A dialog that only tells something. */
export type DriverNotice = {
  /**
   * Some notices do without one, such as MAX_RENT_LIMIT.
   */
  title?: LocaleKey;
  /** Stands above the invited number. */
  before?: LocaleKey;
  /**
   * Set where the notice is about the number that was typed.
   */
  hasPhone?: boolean;
  /**
   * The one field that each notice must have.
   */
  text: LocaleKey;
  /**
   * Names a button text of its own; left out where the notice has no special one.
   */
  button?: LocaleKey;
  /**
   * Set for notices that offer the way to support, such as DRIVER_ACCESS_DENIED.
   */
  hasSupport?: boolean;
};

/**
 * Partial because ADD_DRIVER and REMOVE_DRIVER are absent: they ask for something and have
 * components of their own. A lookup can therefore give undefined.
 */
export const DRIVER_NOTICES: Partial<Record<DriverListModal, DriverNotice>> = {
  DRIVER_ADDED_SUCCESSFULLY: {
    title: 'driver_accept',
    before: 'driver_accept_text_pt1',
    hasPhone: true,
    text: 'driver_accept_text_pt2',
  },
  DRIVER_NOT_APPROVED: {
    title: 'driver_not_approved',
    hasPhone: true,
    text: 'driver_not_approved_text_pt2',
    hasSupport: true,
  },
  DRIVER_NOT_FOUND: {
    title: 'driver_not_found',
    before: 'driver_not_approved_text_pt1',
    hasPhone: true,
    text: 'driver_not_found_text',
  },
  DRIVER_OWNER_OF_RENT: { title: 'driver_owner_of_rent', hasPhone: true, text: 'driver_owner_of_rent_text' },
  DRIVER_EXISTS: {
    title: 'driver_exists',
    before: 'driver_exists_pt1',
    hasPhone: true,
    text: 'driver_exists_pt2',
  },
  DRIVER_ACCESS_DENIED: { title: 'driver_decline', text: 'driver_not_approved_text_pt2', hasSupport: true },
  REMOVE_DRIVER_SUCCESS: { title: 'driver_removed', text: 'driver_removed_info', button: 'well' },
  ERROR_ADDING_DRIVER: { title: 'error', text: 'error_driver_text' },
  DRIVER_USER_DELETED: { text: 'fail_add_driver_is_deleted', button: 'well' },
  DRIVER_MAX_RENT_LIMIT: { text: 'driver_max_rent_limit', hasSupport: true },
  MAX_RENT_LIMIT: { text: 'max_rent_limit', hasSupport: true },
  DRIVER_ADD_DISABLED: {
    title: 'driver_add_disabled_title',
    text: 'driver_add_disabled_text',
    hasSupport: true,
  },
};

/**
 * From the service's message to the dialog. The names don't always agree: DRIVER_IS_BLOCKED opens
 * DRIVER_ACCESS_DENIED, and DRIVER_REQUESTED_DELETION opens DRIVER_USER_DELETED. The keys are
 * plain strings, so a message unknown here is possible and ends as ERROR_ADDING_DRIVER.
 */
const refusals: Record<string, DriverListModal> = {
  [SecondDriverResponseMessageEnum.DRIVER_NOT_APPROVED]: 'DRIVER_NOT_APPROVED',
  [SecondDriverResponseMessageEnum.DRIVER_NOT_FOUND]: 'DRIVER_NOT_FOUND',
  [SecondDriverResponseMessageEnum.OWNER_OF_RENT]: 'DRIVER_OWNER_OF_RENT',
  [SecondDriverResponseMessageEnum.DRIVER_EXISTS]: 'DRIVER_EXISTS',
  [SecondDriverResponseMessageEnum.DRIVER_IS_BLOCKED]: 'DRIVER_ACCESS_DENIED',
  [SecondDriverResponseMessageEnum.DRIVER_REQUESTED_DELETION]: 'DRIVER_USER_DELETED',
  [SecondDriverResponseMessageEnum.MAX_RENT_LIMIT]: 'MAX_RENT_LIMIT',
  [SecondDriverResponseMessageEnum.DRIVER_MAX_RENT_LIMIT]: 'DRIVER_MAX_RENT_LIMIT',
  [SecondDriverResponseMessageEnum.DRIVER_ADD_DISABLED]: 'DRIVER_ADD_DISABLED',
};

/** Says why somebody was not invited. */
export const getRefusalModal = (message = ''): DriverListModal => refusals[message] ?? 'ERROR_ADDING_DRIVER';
