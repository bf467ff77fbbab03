import type { MonthlyBill } from '@/api/rentEnd';
import { formatDateWithoutTime } from '@/base/days';
import { numberWithSpace } from '@/base/numbers';
import type { GetLocale } from '@packages/localisation';

import type { BillLine } from '../Bill/Bill';
import { getRefundLines } from '../getRefundLines';
import type { RentBill } from '../useBill';

export type MonthlyRentBill = RentBill &
  Pick<MonthlyBill, 'date_start' | 'date_end' | 'debt_cancel' | 'debt_mileage'>;

/** The rows of a monthly rent's bill: kilometres are there in any case, a fine only if there is one. */
export function getMonthlyLines(bill: MonthlyRentBill, getLocale: GetLocale): BillLine[] {
  const fine = bill.debt_cancel?.price;
  const { price: mileage = 0, details } = bill.debt_mileage ?? {};
  const reckoning =
    mileage && details ? `${details.over_limit}${getLocale('km')} * ${details.price} ₽ = ` : '';
  return [
    {
      title: 'the_subscription_period',
      param: `${formatDateWithoutTime(bill.date_start)} — ${formatDateWithoutTime(bill.date_end)}`,
    },
    ...(fine ? [{ title: 'caption_early_sub_cancel', param: `${numberWithSpace(fine)} ₽` } as const] : []),
    { title: 'additional_mileage', param: `${reckoning}${numberWithSpace(mileage)} ₽` },
    ...getRefundLines(bill.total_refund),
  ];
}
