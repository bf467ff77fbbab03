import type { Driving } from '@/api/driving';
import type { CompletionInfo, MonthlyBill } from '@/api/rentEnd';
import { cityClock, daysBetween } from '@/base/days';
import { isTariffFreedomVavova } from '@/base/tariffs';

import { getDuration } from './rentClock';

/** What the customer has to know before the rent can be finished. */
export type FinishNotice =
  | { name: 'earlyFinish'; price?: number }
  | { name: 'changeOfTariff'; bill: MonthlyBill }
  | { name: 'endOfSubscription'; refund?: number };

const EARLY_FROM_DAYS = 30;
const VAVOVA_REFUND_DAYS = 10;
/** Milliseconds for which a rent that has just begun costs nothing. */
const FREE_TIME = 600_000;
const DAY = 86_400_000;

/** So much time is left that the customer is warned before all else. */
export const isFinishEarly = ({ type_order, all_dates }: Driving, timezone: number): boolean =>
  !isTariffFreedomVavova(type_order) &&
  Boolean(all_dates) &&
  Math.trunc(getDuration(all_dates!.date_end, timezone).diffDays) >= EARLY_FROM_DAYS;

/** Without a notice the finish begins at once. */
export function getFinishNotice(
  { type_order, all_dates }: Driving,
  info: CompletionInfo,
  timezone: number,
): FinishNotice | undefined {
  if (!isTariffFreedomVavova(type_order))
    return info.normal ? undefined : { name: 'changeOfTariff', bill: info.untimely ?? NO_BILL };

  const usedTime = all_dates ? daysBetween(all_dates.date_start, cityClock(timezone)) * DAY : 0;
  const usedDays = usedTime < FREE_TIME ? 0 : Math.ceil(usedTime / DAY);
  if (usedDays >= VAVOVA_REFUND_DAYS) return undefined;

  const payedTotal = info.untimely?.payedTotal ?? 0;
  const refund = payedTotal - (payedTotal / VAVOVA_REFUND_DAYS) * usedDays;
  return { name: 'endOfSubscription', refund: Math.round(refund * 100) / 100 };
}

const NO_BILL: MonthlyBill = { session_id: '', total: 0, date_start: '', date_end: '' };
