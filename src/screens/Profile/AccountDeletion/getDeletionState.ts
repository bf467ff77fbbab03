import { getObligationStatuses, getUserProjects } from '@/api/accountDeletion';
import type { DeletionTicket } from '@/api/accountDeletion';

import { getSortedTickets } from './getSortedTickets';

/** What decides whether the customer may ask for the deletion of the account now. */
export type DeletionState = {
  /** What was asked for so far, the newest first. */
  tickets: DeletionTicket[];
  /** Another customer's car that this one may drive. */
  drivenCar?: { license: string };
  hasOwnRents: boolean;
  /** Names of the applications that lose the account too. */
  projects: string;
};

/** Nothing without the former requests: whoever does not see them could ask twice. */
export async function getDeletionState(): Promise<DeletionState | undefined> {
  const [tickets, obligations, projects] = await Promise.all([
    getSortedTickets(),
    getObligationStatuses(),
    getUserProjects(),
  ]);
  if (!tickets) return undefined;
  const { activeSessions, activeDrivings, additionalDriverData } = obligations ?? {};
  return {
    tickets,
    drivenCar: Array.isArray(additionalDriverData) ? additionalDriverData[0] : undefined,
    hasOwnRents: Boolean(activeSessions || activeDrivings),
    projects: projects?.name.join(', ') ?? '',
  };
}
