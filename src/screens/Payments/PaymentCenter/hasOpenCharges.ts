import { getFines, getSuspendDebts } from '@/api/fines';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { isPayed } from '../chargeStatus';

/** An answer that doesn't come speaks of nothing open. */
export async function hasOpenCharges() {
  const [fines, suspended] = await Promise.all([getFines(), getSuspendDebts()]);
  return (
    (isGoodAnswer(fines) && fines.some(({ status }) => !isPayed(status))) ||
    (isGoodAnswer(suspended) && Boolean(suspended.debts?.length))
  );
}
