import { modifyNumberWithDelimiters } from '@/base/numbers';

import type { BillLine } from './Bill/Bill';

export const printRefund = (sum: number) => `+ ${modifyNumberWithDelimiters(sum)} ₽`;

/** The last row of a bill, if anything comes back. */
export const getRefundLines = (refund = 0): BillLine[] =>
  refund ? [{ title: 'refund', param: printRefund(refund) }] : [];
