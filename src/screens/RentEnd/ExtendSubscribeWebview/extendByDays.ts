import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { isUCSResult } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { prolongateSessionCountry } from '@/api/prolongation';
import type { VehicleId } from '@/api/VehicleId';
import { toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';
import type { RouteParams } from '@/base/ScreenProps';

type Extension = { paidUntil: ClockTime; newEnd?: ClockTime };

/** Whether a daily rent lasts until this day by now: `newEnd` is there only then. No answer if nobody can tell. */
export async function findExtension(
  vehicleID: VehicleId,
  lastDay: ClockTime,
): Promise<Extension | undefined> {
  const driving = await getDriving(vehicleID);
  const end = isGoodAnswer(driving) && driving.payed_dates?.date_end;
  if (!end) return undefined;
  const paidUntil = toDay(end);
  return { paidUntil, newEnd: paidUntil >= lastDay ? end : undefined };
}

/**
 * Orders further days for a daily rent. Nothing is ordered when days have been paid for since the price was named, these
 * or others: the page of a payment can be left too soon. Then it tells until when. `others` are last days that have been
 * ordered lately. As long as one may still be paid, nothing is ordered either.
 */
export async function extendByDays(
  vehicleID: VehicleId,
  lastDay: ClockTime,
  { paidUntil, price }: RouteParams['ExtendSubscribeWebview'],
  others: ClockTime[] = [],
): Promise<(Partial<Extension> & { order?: UCSResult; isInDoubt?: boolean }) | undefined> {
  const extension = await findExtension(vehicleID, lastDay);
  if (!extension || extension.paidUntil !== paidUntil) return extension;
  if (others.some((day) => day !== lastDay && day > paidUntil)) return { isInDoubt: true };
  const order = await prolongateSessionCountry(vehicleID, lastDay, price);
  return { order: isUCSResult(order) ? order : undefined };
}
