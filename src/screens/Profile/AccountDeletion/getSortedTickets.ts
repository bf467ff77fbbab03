import { getDeletionTickets } from '@/api/accountDeletion';
import type { DeletionTicket } from '@/api/accountDeletion';
import { watchSignOut } from '@/store/watchSignOut';
import { isFetchResponseError, netRouterAuth } from '@packages/identity';

/** The requests to delete the account, the newest first. Nothing when the service did not tell. */
export async function getSortedTickets(): Promise<DeletionTicket[] | undefined> {
  const hasLeft = watchSignOut();
  const answer = await getDeletionTickets();
  // The question may wait for the network until the customer has signed out. Then it is refused, and a refusal would
  // sign out whoever is there by now.
  if (hasLeft()) return undefined;
  const tickets = await netRouterAuth<DeletionTicket[]>(answer);
  if (!tickets || isFetchResponseError(tickets)) return undefined;
  return Array.isArray(tickets) ? [...tickets].sort((a, b) => getTime(b) - getTime(a)) : [];
}

const getTime = ({ createdAt }: DeletionTicket) => new Date(createdAt).getTime() || 0;
