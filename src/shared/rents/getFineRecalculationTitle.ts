/*
 * Turns a charge into the locale key of its title. Fines are told by `_itemType`, other charges by
 * looking up `debtType`, and what neither knows gets a general title.
 */
import { DEBT_STATUSES } from '@/base/payments';
import type { LocaleKey } from '@packages/localisation';

/**
 * A status without an entry here falls back to `fine_payment_from`, so a new one needs a line of
 * its own to be named.
 */
const TITLES: Record<string, LocaleKey> = {
  [DEBT_STATUSES.DEBT_EVACUATION]: 'debt_title_car_evacuation',
  [DEBT_STATUSES.DEBT_LOSS_OF_ACCESSORES]: 'debt_title_lost_accessories',
  [DEBT_STATUSES.DEBT_DAMAGE]: 'debt_title_vehicle_damage',
  [DEBT_STATUSES.DEBT_END_SESSION_EARLY]: 'debt_title_end_session_early',
  [DEBT_STATUSES.REQUEST_CHANGE_PRICE]: 'debt_title_change_price',
  [DEBT_STATUSES.DEBT_MILEAGE]: 'debt_title_over_mileage',
  [DEBT_STATUSES.DEBT_CANCEL_RENT]: 'debt_title_cancel_rent',
  [DEBT_STATUSES.DEBT_END_COUNTRY]: 'debt_title_end_country',
  [DEBT_STATUSES.DEBT_END_MILEAGE]: 'additional_mileage',
  [DEBT_STATUSES.DEBT_END_COUNTRY_DAYS_DEBT]: 'DEBT_END_SESSION_LATE',
  [DEBT_STATUSES.DEBT_END_COUNTRY_MILEAGE]: 'DEBT_END_SESSION_MILEAGE',
  [DEBT_STATUSES.DEBT_END_COUNTRY_GASOLINE]: 'DEBT_END_SESSION_FUEL',
  [DEBT_STATUSES.DEBT_FOR_CONTRACT]: 'debt_title_for_contract',
};

/** What a charge is for. */
export function getFineRecalculationTitle(item?: { _itemType?: string; debtType?: string }): LocaleKey {
  // Comes before the table, so a fine keeps this title even if it also carries a `debtType`.
  if (item?._itemType === 'fine') return 'debt_title_gibdd';
  return TITLES[item?.debtType ?? ''] ?? 'fine_payment_from';
}
