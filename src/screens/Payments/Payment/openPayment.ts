import { getActiveDrivings } from '@/api/driving';
import type { Refusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { makePayUcs } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import type { RouteParams } from '@/base/ScreenProps';
import type { AwaitedPayment } from '@/store/profile/profileSlice';

/** The gateway's order, and what was there before it: only another rent confirms it. */
export type OpenedPayment = { order: UCSResult } & Pick<AwaitedPayment, 'rentsBefore'>;

/**
 * Opens the gateway's order. Who has left its page may have paid since: then `left` knows the rents of before. Without
 * these no payment begins, as nothing could confirm it.
 */
export async function openPayment({ orderId }: RouteParams['Payment'], left: AwaitedPayment | null) {
  const rentsBefore = left?.rentsBefore ?? (await getActiveDrivings());
  if (!isGoodAnswer(rentsBefore)) return rentsBefore;
  const order = await makePayUcs(orderId);
  if (!isGoodAnswer(order)) return order;
  return order.formUrl ? { order, rentsBefore } : undefined;
}

export type PaymentRefusalReason = 'debt' | 'email' | 'expired';

/** What the customer can do something about. */
export function getPaymentRefusal({ code, message }: Refusal = {}): PaymentRefusalReason | undefined {
  if (Number(code) === 402) return 'debt';
  if (Number(code) === 400) return 'email';
  return message === 'NOT_FOUND' ? 'expired' : undefined;
}
