/*
 * Turns a monthly bill into rows of a fixed order: the period, a fine if there is one, the
 * mileage, and last what getRefundLines makes of the refund.
 */
import type { MonthlyBill } from '@/api/rentEnd';
import { formatDateWithoutTime } from '@/base/days';
import { printKilometres } from '@/shared/texts/printKilometres';
import { printPrice } from '@/shared/texts/printPrice';
import type { GetLocale } from '@packages/localisation';

import type { BillLine } from '../Bill/Bill';
import { getRefundLines } from '../getRefundLines';
import type { RentBill } from '../useBill';

export type MonthlyRentBill = RentBill &
  Pick<MonthlyBill, 'date_start' | 'date_end' | 'debt_cancel' | 'debt_mileage'>;

/** The rows of a monthly rent's bill: kilometres are there in any case, a fine only if there is one. */
export function getMonthlyLines(bill: MonthlyRentBill, getLocale: GetLocale): BillLine[] {
  // A fine of 0 counts as none, just like a missing one, and gets no row.
  const fine = bill.debt_cancel?.price;
  const { price: mileage = 0, details } = bill.debt_mileage ?? {};
  // The working needs both a mileage other than 0 and its details: 1200 km at 10 puts "1 200 km *
  // 10 ₽ = " before "12 000 ₽". Otherwise the price stands alone, even if it is 0.
  const reckoning =
    mileage && details
      ? `${printKilometres(details.over_limit, getLocale)} * ${printPrice(details.price)} = `
      : '';
  return [
    {
      title: 'the_subscription_period',
      param: `${formatDateWithoutTime(bill.date_start)} — ${formatDateWithoutTime(bill.date_end)}`,
    },
    ...(fine ? [{ title: 'caption_early_sub_cancel', param: printPrice(fine) } as const] : []),
    { title: 'additional_mileage', param: reckoning + printPrice(mileage) },
    ...getRefundLines(bill.total_refund),
  ];
}
