/*
 * Adapts monthly rents to the shared bill logic. A bill comes either from the service or from the
 * route's parameters, and both are brought to the same shape, `MonthlyRentBill`.
 */
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getCompletionInfo } from '@/api/rentEnd';
import type { MonthlyBill } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';

import { BillLogic } from '../BillLogic';
import { getMonthlyLines } from './getMonthlyLines';
import type { MonthlyRentBill } from './getMonthlyLines';

/** What a monthly rent comes to in the end. */
export const BillLogicFreedom = ({ route }: ScreenProps<'BillLogicFreedom'>) => (
  <BillLogic getBill={getMonthlyBill} leftBill={readLeftBill(route.params)} getLines={getMonthlyLines} />
);

async function getMonthlyBill(vehicleID: VehicleId) {
  const info = await getCompletionInfo(vehicleID);
  // A bad answer is passed on as it is, so that the caller can tell a failure from a rent without
  // a bill, which is undefined.
  if (!isGoodAnswer(info)) return info;
  return info.untimely?.session_id ? toRentBill(info.untimely) : undefined;
}

/**
 * Only the two sums are renamed, to the names that `BillLogic` reads; the rest goes through
 * unchanged.
 */
const toRentBill = ({ total, refund, ...bill }: MonthlyBill): MonthlyRentBill => ({
  ...bill,
  total_price: total,
  total_refund: refund,
});

/** The start of the application hands it over when it finds a rent that has ended, but isn't paid. */
function readLeftBill(params: RouteParams['BillLogicFreedom']): MonthlyRentBill | undefined {
  // The session decides whether there is a left bill at all; other parameters without it are
  // ignored.
  if (!params?.sessionID) return undefined;
  const { price = 0, start = '', end = '', chargeCancelFine = 0, chargeMileage = 0 } = params;
  return {
    session_id: params.sessionID,
    total_price: price,
    total_refund: params.refund,
    date_start: start,
    date_end: end,
    debt_cancel: { price: chargeCancelFine },
    debt_mileage: { price: chargeMileage, details: params.chargeMileageDetails },
  };
}
