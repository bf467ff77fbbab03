import type { ProlongateInfo } from '@/api/prolongation';
import type { ClockTime } from '@/base/days';
import { SUBSCRIPTION_EXTEND_STATUSES } from '@/base/rents';

export type MonthLook =
  | 'first'
  | 'paid'
  | 'due'
  | 'last' // of the subscription as it is
  | 'formerLast' // the same month, once a later one is chosen
  | 'added' // between these two
  | 'chosen'
  | 'free'; // later than all of these

export type Month = {
  /** From 1 on. As the new last month, it is the length of the subscription too. */
  number: number;
  start: ClockTime;
  end: ClockTime;
  look: MonthLook;
  /** What it adds to the total. */
  price?: number;
  canBeLast: boolean;
};

/** Months of any other status cost nothing in this period. */
const PRICED = ['PAYED', 'SUSPENSE'];

type Terms = Pick<ProlongateInfo, 'freedomItems' | 'freedomPrices'>;

/** How many months the subscription lasts now. */
export const countMonths = ({ freedomItems }: Terms) =>
  freedomItems.filter(({ status }) => status !== SUBSCRIPTION_EXTEND_STATUSES.POSSIBLE).length;

/** Bands may overlap: the last one counts. */
export const findBand = ({ freedomPrices }: Terms, length: number) =>
  freedomPrices.findLast(({ period: [lowest, highest] }) => lowest <= length && length <= highest);

/** The months of a subscription and those that may be added, as they look with the chosen last one. */
export function getMonths(terms: Terms, wanted = 0): Month[] {
  const current = countMonths(terms);
  const chosen = wanted > current ? wanted : undefined; // else it has been added meanwhile
  // The new length decides what each added month costs.
  const addedPrice = chosen ? findBand(terms, chosen)?.price : undefined;

  return terms.freedomItems.map(({ date_start: start, date_end: end, status, price }, index) => {
    const number = index + 1;
    const isAdded = number > current && chosen !== undefined && number <= chosen;
    return {
      number,
      start,
      end,
      look: getLook(),
      price: isAdded ? addedPrice : PRICED.includes(status) ? price : undefined,
      canBeLast: number > current && findBand(terms, number) !== undefined,
    };

    function getLook(): MonthLook {
      if (number === 1) return 'first';
      if (status === 'PAYED') return 'paid';
      if (number === current) return chosen ? 'formerLast' : 'last';
      if (number < current) return 'due';
      if (number === chosen) return 'chosen';
      return isAdded ? 'added' : 'free';
    }
  });
}

export const getTotal = (months: Month[]) => months.reduce((total, { price = 0 }) => total + price, 0);
