import type { InstantText } from '@/base/phoneTime';
import { getAPIHost } from '@packages/request';
import { timeLimit } from '@platform/timeLimit';

import { fetchApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';

type PayableRecord = {
  _id: string;
  /** "PAYED", "CANCEL"; anything else is due. */
  status: string;
  /** In roubles. */
  price: number;
  date_create: InstantText;
  date_debt: InstantText;
  titleRu?: string;
  titleEn?: string;
  vehicleModel?: string;
  vehicleLicense?: string;
};

/** A fine for an offence on the road. */
export type FineRecord = PayableRecord & {
  vehicleName?: string;
  payment_issuer_name?: string;
  resolution_number?: string;
  /** Ready to be shown: "10.03.2026 14:05". */
  date_decision?: string;
  location?: string;
  /** The article of the law. */
  koap_code?: string;
  koap_text?: string;
  id20_total_amount?: number;
  company_pay_with_discount?: number;
  company_pay_without_discount?: number;
  company_price_percent?: number;
  savedPhotos?: string[];
};

/** A recalculation: what a rent has cost beyond its price. */
export type DebtRecord = PayableRecord & {
  /** The same as `status`, as the check for unpaid debts reads it. */
  debtStatus?: string;
  /** A `DEBT_STATUSES` value. Fines have none. */
  debtType: string;
  details?: {
    mileage?: { mileage_limit: number; over_limit: number; price: number; debt: number };
    days?: { count: number; debt: number };
    gasoline?: { start: number; end: number; fuelSpent: number; price: number; debt: number };
  };
};

const withAmounts = withNumbers(
  'price',
  'debt',
  'count',
  'id20_total_amount',
  'company_pay_with_discount',
  'company_pay_without_discount',
  'company_price_percent',
);

export const getFines = () => fetchApiList<FineRecord>({ method: 'fines/getFines' }, '_id').then(withAmounts);

export const getDebts = () =>
  fetchApi<{ debts?: DebtRecord[] | DebtRecord }>({ method: 'fines/getDebts' }).then(withAmounts);

/** Debts that wait; only whether there are any matters. */
export const getSuspendDebts = () =>
  fetchApi<{ debts?: DebtRecord[] }>({ method: 'fines/getSuspendDebts' }).then(withAmounts);

/** @public No screen asks for them. */
export const getPhotos = (photo: string) => fetchApi({ method: 'fines/getphoto', photo });

/** @public The orders of an older service, which no screen shows. It fails like any plain request. */
export async function getOrders(token: string, statuses: string[] | undefined, type_order: string) {
  const form = new FormData();
  for (const status of statuses ?? []) form.append('status[]', status);
  form.append('type_order', type_order);
  // The client writes the multipart header itself: only it knows the boundary between the parts.
  const response = await fetch(`${getAPIHost()}api/dp/v1/order/list`, {
    method: 'POST',
    headers: { Accept: 'application/json', Authorization: token },
    body: form,
    signal: timeLimit(),
  });
  return response.json();
}
