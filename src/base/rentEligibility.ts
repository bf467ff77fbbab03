import { daysBetween, monthsBetween } from './days';
import type { ClockTime } from './days';
import { phoneClock } from './phoneTime';
import { getIsYearPromotionMoreThenHalfYear } from './promotions';
import { MIN_DAYS_PREBOOK_AVAILABLE } from './rents';
import { isTariffFreedom, isTariffVozodered } from './tariffs';

/** Whether the next car may be booked before the present rent ends. */
export function checkPriorityRentAvailability(
  isEnabled: boolean,
  startDate: ClockTime | null | undefined,
  yearPromotionType: string | null | undefined,
): boolean {
  if (!isEnabled || !startDate) return false;
  const daysAhead = Math.trunc(daysBetween(phoneClock(Date.now()), startDate));
  return daysAhead >= MIN_DAYS_PREBOOK_AVAILABLE && getIsYearPromotionMoreThenHalfYear(yearPromotionType);
}

export type SecondRentWish = {
  typeOrder: string | null | undefined;
  yearPromotionType: string | null | undefined;
  activeSessions?: { type_order: string }[] | null;
  priorityRentExists?: boolean;
};

/** Whether a customer may rent a second car beside the running rent. */
export function checkSecondRentAvailability(wish: SecondRentWish): boolean {
  if (wish.priorityRentExists || !getIsYearPromotionMoreThenHalfYear(wish.yearPromotionType)) return false;
  if (isTariffFreedom(wish.typeOrder)) return true;

  const freedomRents = (wish.activeSessions ?? []).filter((rent) => isTariffFreedom(rent.type_order));
  return isTariffVozodered(wish.typeOrder) && freedomRents.length === 1;
}

/** A rent may be prolonged until it lasts eleven months. */
export const isProlongationSubscription = (
  dateStart: ClockTime | null | undefined,
  dateEnd: ClockTime | null | undefined,
): boolean => Boolean(dateStart && dateEnd) && Math.round(monthsBetween(dateStart!, dateEnd!)) < 11;
