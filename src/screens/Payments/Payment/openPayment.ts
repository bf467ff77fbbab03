import { getActiveDrivings } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { makePayUcs } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { DRIVING_STATUSES } from '@/base/rents';
import type { RouteParams } from '@/base/ScreenProps';
import { getOwnRents } from '@/shared/rents/getOwnRents';

import { isProlonged } from './askForPaidRent';

/** `order` is absent when it has been paid already. */
export type OpenedPayment = {
  order?: UCSResult;
  /** Ids of the customer's own rents before the payment: a further one confirms it. */
  rentsBefore: string[];
  /** Those of other cars than the ordered one that were prolonged already: they prove nothing. */
  prolongedBefore: string[];
};

/** Opens the gateway's order. Without knowing the rents of before, no payment begins: nothing could confirm it. */
export async function openPayment({ orderId, vehicleID }: RouteParams['Payment']) {
  const answer = await getActiveDrivings();
  if (!isGoodAnswer(answer)) return answer;
  const rents = getOwnRents(answer);
  const otherProlonged = rents.filter((rent) => rent.vehicle_id !== vehicleID && isProlonged(rent));
  const before: OpenedPayment = {
    rentsBefore: rents.map(({ session_id }) => session_id),
    prolongedBefore: otherProlonged.map(({ session_id }) => session_id),
  };

  const order = await makePayUcs(orderId);
  if (isGoodAnswer(order)) return order.formUrl ? { order, ...before } : undefined;

  // The service forgets a paid order. The customer may have left its page before the gateway had answered.
  const isBooked = rents.some(
    ({ vehicle_id, status_session }) =>
      vehicle_id === vehicleID && status_session?.[0] !== DRIVING_STATUSES.STARTED,
  );
  return isBooked && getPaymentRefusal(getRefusal(order)) === 'expired' ? before : order;
}

export type PaymentRefusalReason = 'debt' | 'email' | 'expired';

/** What the customer can do something about. */
export function getPaymentRefusal({ code, message }: ReturnType<typeof getRefusal> = {}):
  | PaymentRefusalReason
  | undefined {
  if (Number(code) === 402) return 'debt';
  if (Number(code) === 400) return 'email';
  return message === 'NOT_FOUND' ? 'expired' : undefined;
}
