import { getCreditCardList } from '@/api/cards';
import type { BoundCard } from '@/api/cards';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { toList } from '@/api/normalise';

/** Nobody has to have a card: an empty answer is an empty list, and so is an empty record or text in its place. */
export async function fetchCreditCardList() {
  const answer = await getCreditCardList();
  if (answer === null) return [];
  return isGoodAnswer(answer) ? toList<BoundCard>(answer.ucsinfo) : answer;
}
