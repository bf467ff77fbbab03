import { fetchApi, orderOnce } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';
import type { VehicleId } from './VehicleId';

/** An order at the payment gateway: its page, and the addresses to which the page leads in the end. */
export type UCSResult = {
  formUrl: string;
  orderId: string | number;
  /** Paid, when the page goes to an address that begins so. */
  url_succes: string;
  url_error: string;
  timeout: unknown;
};

const UCS_KEYS = ['formUrl', 'orderId', 'url_succes', 'url_error', 'timeout'];

export const isUCSResult = (value: unknown): value is UCSResult =>
  typeof value === 'object' && value !== null && UCS_KEYS.every((key) => key in value);

/** The first payment of an order. */
export const makePayUcs = (order_id: string | number) =>
  orderOnce<UCSResult>({ method: 'payment/payUcs', order_id });

/** A scheduled payment. */
export const makeRegularOrder = (debt_id: string | number) =>
  orderOnce<UCSResult>({ method: 'payment/regularPayment', debt_id: String(debt_id) });

/** A fine, a debt or a recalculation. */
export const makeDebtOrder = (debt_id: string | number) =>
  orderOnce<UCSResult>({ method: 'payment/debtPayment', debt_id: String(debt_id) });

/** The end bill of a rent. */
export const endSessionPayment = (session_id: string, sum?: number) =>
  orderOnce<UCSResult>({ method: 'payment/endSessionPayment', session_id }, sum);

export type PaymentNotice = {
  /** A `DEBT_STATUSES` value. */
  type: string;
  /** In roubles. */
  result_price: number;
  debt_id: string | number;
};

export type CurrentDebtInfo = {
  /** The next payment of the schedule. */
  regular?: PaymentNotice;
  debt?: PaymentNotice | PaymentNotice[];
};

/** What can be paid for a rented car now. */
export const checkCurrentDebt = (vehicle_id: VehicleId) =>
  fetchApi<CurrentDebtInfo>({ method: 'payment/checkCurrentDebt', vehicle_id }).then(
    withNumbers('result_price'),
  );

export type PaymentScheduleItem = {
  /** Only while it can be paid. */
  debt_id?: string | number;
  /** "PAYED" when paid. */
  status: string;
  description?: string;
  /** Both are ready to be shown: "10.03.2026". */
  date_start: string;
  date_end: string;
  price: number;
  /** Only of a bonus. */
  promotionType?: string;
};

export const getPaymentInfo = (vehicle_id: VehicleId) =>
  fetchApiList<PaymentScheduleItem>(
    { method: 'paymentSchedule/getForMobile', vehicle_id },
    'date_start',
    'date_end',
  ).then(withNumbers('price'));
