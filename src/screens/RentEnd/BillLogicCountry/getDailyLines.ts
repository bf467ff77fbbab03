import type { DailyBill } from '@/api/rentEnd';
import { formatDateWithoutTime, readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { modifyNumberWithDelimiters } from '@/base/numbers';
import { declOfNum, getLocalizedDeclHours } from '@/base/plurals';
import { printKilometres } from '@/shared/texts/printKilometres';
import { printPrice } from '@/shared/texts/printPrice';
import type { GetLocale } from '@packages/localisation';

import type { BillLine } from '../Bill/Bill';
import { getRefundLines, printRefund } from '../getRefundLines';

const HOUR = 60 * 60 * 1000;

/** The rows of a daily rent's bill. Fuel, kilometres and hours are each either owed or refunded. */
export function getDailyLines(bill: DailyBill, getLocale: GetLocale): BillLine[] {
  const { gasoline, mileage, days, payed } = bill;
  const litres = gasoline?.debt ? Math.round((gasoline.end - gasoline.start) * 10) / 10 : 0;
  const kilometres = mileage?.debt ? calculateMileage(payed?.mileage ?? 0, mileage.start, mileage.end) : 0;
  const hours = days?.debt ? calculateHours(days.end_payed, days.end) : 0;
  return [
    {
      title: 'the_subscription_period',
      param: `${formatDateWithoutTime(bill.date_start)} — ${formatDateWithoutTime(bill.date_end)}`,
    },
    {
      title: 'fuel_shortage',
      param: printPart(`${modifyNumberWithDelimiters(litres)} ${getLocale('liters')}`, gasoline),
    },
    { title: 'additional_mileage', param: printPart(printKilometres(kilometres, getLocale), mileage) },
    // Hours that weren't used count in the refund below.
    ...(days?.refund && !days.debt
      ? []
      : [
          {
            title: 'extra_hours',
            param: printPart(`${hours} ${declOfNum(hours, getLocalizedDeclHours())}`, days),
          } as const,
        ]),
    ...getRefundLines(bill.total_refund),
  ];
}

const printPart = (quantity: string, { debt = 0, refund = 0 }: { debt?: number; refund?: number } = {}) =>
  !debt && refund ? printRefund(refund) : `${quantity} / ${printPrice(debt)}`;

/** By how many kilometres the way differs from the paid one. */
export const calculateMileage = (payed: number, start: number, end: number) =>
  Math.round(Math.abs(start + payed - end) * 10) / 10;

/** Hours after the end of the paid time. One that has only begun costs nothing, nor does the one before it. */
export function calculateHours(endPayed: ClockTime, end: ClockTime): number {
  const hours = (readClock(end).getTime() - readClock(endPayed).getTime()) / HOUR;
  return Math.trunc(Number.isInteger(hours) ? hours : hours - 1) || 0;
}
