import type { WaitingInfo } from '@/api/driving';
import { addMonthsWithin, daysBetween, toDay } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffCountry, isTariffFreedom, isTariffMonthly } from '@/base/tariffs';

type Navigation = Pick<ScreenProps<'RentStartStack'>['navigation'], 'navigate'>;

/** What opens the calendar that moves the start of a booked rent. Some tariffs have none. */
export function getStartCalendar(
  session: NonNullable<WaitingInfo['session']>,
  navigation: Navigation,
): (() => void) | undefined {
  const { type_order: typeOrder, date_start: dateStart, date_end: dateEnd, preorder } = session;
  const { price = 0, duration: period = 1 } = session;
  // A promotion's days follow the months, and move with them.
  const bonusDays = Math.max(0, daysBetween(addMonthsWithin(toDay(dateStart), period), toDay(dateEnd)));
  const terms = { price, period, bonusDays };

  if (isTariffFreedom(typeOrder) && preorder)
    return () => navigation.navigate('CalendarPreOrder', { ...terms, preorder, single: true });
  if (isTariffMonthly(typeOrder))
    return () => navigation.navigate('RentDateChangeFreedom', { ...terms, dateStart, typeOrder });
  if (isTariffCountry(typeOrder))
    return () => navigation.navigate('RentDateChangeCountry', { dateStart, dateEnd });
  return undefined;
}
