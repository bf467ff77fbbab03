import { getActiveDrivings } from '@/api/driving';
import type { Refusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { makePayUcs } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import type { VehicleId } from '@/api/VehicleId';
import type { RouteParams } from '@/base/ScreenProps';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import type { AwaitedPayment } from '@/store/profile/profileSlice';

import { isProlonged } from './askForPaidRent';

/** The gateway's order, and what was there before it: only another rent confirms it. */
export type OpenedPayment = { order: UCSResult } & RentsBefore;
type RentsBefore = Pick<AwaitedPayment, 'rentsBefore' | 'prolongedBefore'>;

/**
 * Opens the gateway's order. Who has left its page may have paid since: then `left` knows the rents of before. Without
 * these no payment begins, as nothing could confirm it.
 */
export async function openPayment({ orderId, vehicleID }: RouteParams['Payment'], left: RentsBefore | null) {
  const before = left ?? (await findRents(vehicleID));
  if (!isGoodAnswer(before)) return before;
  const order = await makePayUcs(orderId);
  if (!isGoodAnswer(order)) return order;
  const { rentsBefore, prolongedBefore } = before;
  return order.formUrl ? { order, rentsBefore, prolongedBefore } : undefined;
}

async function findRents(vehicleID: VehicleId) {
  const answer = await getActiveDrivings();
  if (!isGoodAnswer(answer)) return answer;
  const rents = getOwnRents(answer);
  const otherProlonged = rents.filter((rent) => rent.vehicle_id !== vehicleID && isProlonged(rent));
  return {
    rentsBefore: rents.map(({ session_id }) => session_id),
    prolongedBefore: otherProlonged.map(({ session_id }) => session_id),
  };
}

export type PaymentRefusalReason = 'debt' | 'email' | 'expired';

/** What the customer can do something about. */
export function getPaymentRefusal({ code, message }: Refusal = {}): PaymentRefusalReason | undefined {
  if (Number(code) === 402) return 'debt';
  if (Number(code) === 400) return 'email';
  return message === 'NOT_FOUND' ? 'expired' : undefined;
}
