import type { Answer } from '@/api/answers';
import { getRefusal, isFinalRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { RentOption } from '@/api/orders';

/** The car that would be booked, and what can be added to it. */
export type Offer = { vehicle: { last_id: number }; options: RentOption[]; image?: string };

/**
 * For the answer to "which car?": without one, somebody was quicker. The screen says so, while a failed request can be
 * repeated.
 */
export function orTaken<Given extends Offer>(answer: Answer<Given>): Answer<Given> | 'taken' {
  const isNoCar = isGoodAnswer(answer) && !answer.vehicle;
  return isNoCar || isFinalRefusal(getRefusal(answer)) ? 'taken' : answer;
}
