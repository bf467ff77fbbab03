import { getDebts } from '@/api/fines';
import { isGoodAnswer } from '@/api/isGoodAnswer';

/** @public Whether the customer owes anything. No answer is a no. Who may rent, `checkCanCreateSession` asks. */
export async function checkNotPayedDebts(): Promise<boolean> {
  const answer = await getDebts();
  if (!isGoodAnswer(answer)) return false;
  const debts = [answer.debts ?? []].flat();
  return debts.some(({ debtStatus }) => debtStatus !== 'PAYED' && debtStatus !== 'CANCEL');
}
