import { isGoodAnswer } from './isGoodAnswer';
import type { CarCommandAnswer } from './manageCar';

/**
 * What became of a command to a car. "taken": the car has it. "lost": no answer came, and the car may still obey.
 * "timedOut": the service gave up on the car, which may have heard it all the same. "refused": nothing will happen.
 */
export type CommandOutcome = 'taken' | 'lost' | 'timedOut' | 'refused';

export function getCommandOutcome(answer: CarCommandAnswer | undefined): CommandOutcome {
  if (!answer) return 'lost';
  const { error } = answer;
  if (isGoodAnswer(answer)) return 'taken';
  return /timeout/i.test(String(error)) ? 'timedOut' : 'refused';
}
