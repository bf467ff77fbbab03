/*
 * Works out the range of days on which a rent may start. A customer booking the next car gets a
 * short range that begins at the priority start, whatever today is. Otherwise the range is counted
 * from today with the borders of the tariff, then narrowed by the promotion, the present rent and
 * the reach of the calendar.
 */
import type { CalendarRestrictions } from '@/api/driving';
import { addDays, addMonths } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { TARIFFS_IDS, isTariffFreedom } from '@/base/tariffs';
import type { OrderState } from '@/store/order/orderSlice';

type Order = Pick<OrderState, 'typeOrder' | 'priorityRentAvailable' | 'priorityRentStartCalendarDate'>;

type Customer = {
  /** The next car is booked, for the time after the present rent. */
  isPriority: boolean;
  hasYearPromotion: boolean;
};

/** The first and the last day on which the ordered rent may start; nothing when there is none. */
export function getStartDays(
  today: ClockTime,
  order: Order,
  restrictions: CalendarRestrictions,
  { isPriority, hasYearPromotion }: Customer,
): { first: ClockTime; last: ClockTime } | undefined {
  const { priorityRentAvailable, priorityRentStartCalendarDate: priorityStart } = order;
  // Missing promotion days count as 0, which closes the whole range for a next car.
  const promotionDays = restrictions.freedomBorders?.maxYearPromoDays ?? 0;

  if (isPriority) {
    if (!priorityStart || !promotionDays) return undefined;
    // Both ends count, so there are at most five days: 28 February gives 4 March as the last. With
    // 3 promotion days it would be two days after the start.
    return { first: priorityStart, last: addDays(priorityStart, Math.min(promotionDays - 1, 4)) };
  }

  const borders = getBorders(order.typeOrder, restrictions);
  if (!borders) return undefined;
  // A promotion can shorten the range but not extend it: borders of 20 and a promotion of 30 days
  // leave 20.
  const max =
    isTariffFreedom(order.typeOrder) && hasYearPromotion ? Math.min(borders.max, promotionDays) : borders.max;
  // A minimum of 0 still means tomorrow. The last day is the nearer of the border and two months
  // plus nine days from today.
  const days = {
    first: latest(addDays(today, Math.max(1, borders.min)), priorityRentAvailable ? priorityStart : null),
    last: earliest(addDays(today, max), addDays(addMonths(today, 2), 9)),
  };
  // A present rent that ends after the last day turns the range round, and that counts as no
  // range.
  return days.first <= days.last ? days : undefined;
}

/**
 * A tariff that is not listed here has no borders, and so no start day.
 */
function getBorders(typeOrder: string | null, restrictions: CalendarRestrictions) {
  switch (typeOrder) {
    case TARIFFS_IDS.FREEDOM:
      return restrictions.freedomBorders;
    case TARIFFS_IDS.VOZODERED:
      return restrictions.vozoderedBorders;
    case TARIFFS_IDS.VAVOVA:
      return restrictions.vavovaBorders;
    default:
      return undefined;
  }
}

/**
 * Days are compared as text, which follows the calendar because they are written year first. A
 * null leaves the day as it is.
 */
const latest = (day: ClockTime, other: ClockTime | null) => (other && other > day ? other : day);
const earliest = (day: ClockTime, other: ClockTime) => (other < day ? other : day);
