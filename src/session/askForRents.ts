import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSessionDebt } from '@/api/rentEnd';
import { watchSignOut } from '@/store/watchSignOut';

import { openBill } from './openBill';
import { withinTime } from './withinTime';

/** What a start asks about rents. Nothing comes if it leads elsewhere: to an unpaid bill, or out after a sign-out. */
export async function askForRents() {
  const hasLeft = watchSignOut();
  const [bills, answer] = await Promise.all([withinTime(endSessionDebt()), withinTime(getActiveDrivings())]);
  const [bill] = isGoodAnswer(bills) ? bills : [];
  if (hasLeft() || (bill && openBill(bill))) return undefined;
  return { rents: isGoodAnswer(answer) ? answer : undefined };
}
