import type { DeletionState } from './getDeletionState';

export type DeletionSheetName = 'additionalDriver' | 'inProgress' | 'notPayedDebts' | 'delete';

/** What the customer meets who wants the account deleted. */
export function chooseDeletionSheet({ drivenCar, tickets, hasOwnRents }: DeletionState): DeletionSheetName {
  if (drivenCar) return 'additionalDriver';
  if (tickets.length) return 'inProgress';
  return hasOwnRents ? 'notPayedDebts' : 'delete';
}
