import type { WaitingInfo } from '@/api/driving';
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

  if (isTariffFreedom(typeOrder) && preorder)
    return () => navigation.navigate('CalendarPreOrder', { preorder, single: true, price, period });
  if (isTariffMonthly(typeOrder))
    return () =>
      navigation.navigate('RentDateChangeFreedom', { price, period, dateStart, dateEnd, typeOrder });
  if (isTariffCountry(typeOrder))
    return () => navigation.navigate('RentDateChangeCountry', { dateStart, dateEnd });
  return undefined;
}
