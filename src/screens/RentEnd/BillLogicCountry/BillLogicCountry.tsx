import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getCompletionInfo } from '@/api/rentEnd';
import type { CompletionInfo, DailyBill, EndSessionDebt } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import type { ScreenProps } from '@/base/ScreenProps';

import { BillLogic } from '../BillLogic';
import { getDailyLines } from './getDailyLines';

/** What a rent by the day comes to in the end. */
export const BillLogicCountry = ({ route }: ScreenProps<'BillLogicCountry'>) => (
  <BillLogic
    explainsRefund
    getBill={getDailyBill}
    leftBill={readBill(route.params?.endSessionDebt)}
    getLines={getDailyLines}
    isForced={({ forced }) => Boolean(forced)}
  />
);

async function getDailyBill(vehicleID: VehicleId) {
  const info = await getCompletionInfo(vehicleID);
  return isGoodAnswer(info) ? readBill(info) : info;
}

/** Without a session there is nothing to end or to pay. */
const readBill = (record: CompletionInfo | EndSessionDebt | undefined) =>
  record?.session_id ? (record as DailyBill) : undefined;
