import { isGoodAnswer } from '@/api/isGoodAnswer';
import { checkCreation } from '@/api/orders';

/** Whether the backend lets the customer begin a new rent. No answer is a no. */
export async function checkCanCreateSession(): Promise<boolean> {
  const answer = await checkCreation();
  return isGoodAnswer(answer) && answer.result === true;
}
