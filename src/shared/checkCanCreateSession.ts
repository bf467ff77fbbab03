import { isGoodAnswer } from '@/api/isGoodAnswer';
import { checkCreation } from '@/api/orders';

/** Whether the backend lets the customer begin a new rent. Without an answer nobody knows: that is no "no". */
export async function checkCanCreateSession(): Promise<boolean | undefined> {
  const answer = await checkCreation();
  return isGoodAnswer(answer) ? answer.result === true : undefined;
}
