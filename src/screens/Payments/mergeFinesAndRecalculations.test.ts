/*
 * Checks the order of the merged list and that debts without an id are dropped. The records hold
 * just the fields that sorting and filtering read.
 */
import type { DebtRecord, FineRecord } from '@/api/fines';

import { mergeFinesAndRecalculations } from './mergeFinesAndRecalculations';

const charge = (_id: string, status: string | undefined, date_create: string, more = {}) =>
  ({ _id, status, date_create, ...more }) as FineRecord & DebtRecord;

test('what is due stands first, then what is newest', () => {
  const fines = [
    charge('paid', 'PAYED', '2026-03-09T10:00:00Z'),
    charge('old', 'WAIT', '2026-01-01T10:00:00Z'),
    charge('undated', 'WAIT', ''),
  ];
  // Two debts have no status of their own, so their debtStatus has to decide their group.
  const debts = [
    charge('cancelled', 'CANCEL', '2026-02-01T10:00:00Z'),
    charge('new', undefined, '2026-03-09T10:00:00Z', { debtStatus: 'WAIT' }),
    charge('paid too', undefined, '2026-03-10T10:00:00Z', { debtStatus: 'PAYED' }),
  ];
  const ids = mergeFinesAndRecalculations(fines, debts).map(({ _id }) => _id);
  // Cancelled counts as unpaid and is sorted by date among the due ones; the empty date puts its
  // fine last in that group.
  expect(ids).toEqual(['new', 'cancelled', 'old', 'undated', 'paid too', 'paid']);
});

// Neither an empty object, an empty string nor an empty list may become an item.
test.each([[{}], [''], [[]]])('nobody owes what has no id: %j', (debts) => {
  expect(mergeFinesAndRecalculations([], debts as DebtRecord)).toEqual([]);
});
