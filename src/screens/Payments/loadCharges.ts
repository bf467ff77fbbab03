import { getDebts, getFines } from '@/api/fines';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { mergeFinesAndRecalculations } from './mergeFinesAndRecalculations';

/** All fines and recalculations. Without one half there is no answer: nobody shall think that nothing is due. */
export async function loadCharges() {
  const fines = await getFines();
  if (!isGoodAnswer(fines)) return fines;
  const debts = await getDebts();
  if (debts === null) return mergeFinesAndRecalculations(fines);
  return isGoodAnswer(debts) ? mergeFinesAndRecalculations(fines, debts.debts) : debts;
}
