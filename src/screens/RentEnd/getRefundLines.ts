import { NBSP } from '@/base/NBSP';
import { printPrice } from '@/shared/texts/printPrice';

import type { BillLine } from './Bill/Bill';

export const printRefund = (sum: number) => `+${NBSP}${printPrice(sum)}`;

/** The last row of a bill, if anything comes back. */
export const getRefundLines = (refund = 0): BillLine[] =>
  refund ? [{ title: 'refund', param: printRefund(refund) }] : [];
