import { getCreditCardList } from '@/api/cards';
import { isGoodAnswer } from '@/api/isGoodAnswer';

/** Nobody has to have a card: an empty answer is an empty list. */
export async function fetchCreditCardList() {
  const answer = await getCreditCardList();
  if (answer === null) return [];
  return isGoodAnswer(answer) ? (answer.ucsinfo ?? []) : answer;
}
