import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getProlongateInfo, prolongateSession } from '@/api/prolongation';
import type { VehicleId } from '@/api/VehicleId';

import { countMonths } from '../ExtendSubscribe/getMonths';

/**
 * Extends a subscription; `period` is its new length in months less one. Where the answer says nothing good, the months
 * themselves tell whether it has been done: an earlier answer may have been lost on its way.
 */
export async function extendByMonths(vehicleID: VehicleId, period: number) {
  const answer = await prolongateSession(vehicleID, period);
  if (!isGoodAnswer(answer) && !(await isLongerThan(vehicleID, period))) return answer;

  const driving = await getDriving(vehicleID);
  return { newEnd: isGoodAnswer(driving) ? driving.all_dates?.date_end : undefined };
}

async function isLongerThan(vehicleID: VehicleId, period: number): Promise<boolean> {
  const info = await getProlongateInfo(vehicleID);
  return isGoodAnswer(info) && countMonths(info) > period;
}
