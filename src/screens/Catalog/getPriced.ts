import type { Answer } from '@/api/answers';
import { isGoodAnswer } from '@/api/isGoodAnswer';

type Price = { min_price: number } | { price: number };

/** Leaves out what has no price: nobody could order it. A list of nothing else makes no sense, so it is no answer. */
export function getPriced<Offer extends Price>(answer: Answer<Offer[]>): Answer<Offer[]> {
  if (!isGoodAnswer(answer)) return answer;
  const priced = answer.filter(
    (offer) => typeof ('price' in offer ? offer.price : offer.min_price) === 'number',
  );
  return priced.length || !answer.length ? priced : undefined;
}
