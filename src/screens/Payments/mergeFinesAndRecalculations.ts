import type { DebtRecord, FineRecord } from '@/api/fines';

import { isPayed } from './chargeStatus';

/** A fine or a recalculation. The service gives some fines a `debtType` too. */
export type FineListItem = FineRecord &
  Partial<Pick<DebtRecord, 'debtType' | 'details'>> & { _itemType?: 'fine' | 'debt' };

/** What is still to be paid stands first, and the newest of each group. */
export function mergeFinesAndRecalculations(
  fines: FineRecord[],
  debts: DebtRecord | DebtRecord[] = [],
): FineListItem[] {
  const items: FineListItem[] = [
    ...fines.map((fine) => ({ ...fine, _itemType: 'fine' as const })),
    ...[debts]
      .flat()
      .filter((debt) => debt?._id)
      .map((debt) => ({ ...debt, status: debt.status ?? debt.debtStatus, _itemType: 'debt' as const })),
  ];
  return items.sort(
    (one, other) =>
      Number(isPayed(one.status)) - Number(isPayed(other.status)) || getAge(one) - getAge(other),
  );
}

/** Without a readable date it is the oldest. */
const getAge = ({ date_create }: FineListItem) => -Date.parse(date_create) || 0;
