import type { BilingualText } from '@/base/BilingualText';
import type { InstantText } from '@/base/phoneTime';
import { BACKEND_SERVICES, HTTP_REQUEST_TYPES, PROJECT_ID } from '@packages/request';
import type { FetchOutcome } from '@packages/request';

import { getData } from './getData';
import { fetchRequest } from './sendRequest';

/** What keeps an account from being deleted. A flag is set by any value but false, 0 and nothing. */
export type ObligationStatuses = {
  activeSessions?: unknown;
  activeDrivings?: unknown;
  /** Cars of others that the customer drives. */
  additionalDriverData?: { license: string }[];
};

/** A request to delete the account. "CREATED" is being worked on, "REJECTED" was refused. */
export type DeletionTicket = {
  status: string;
  statusName?: BilingualText;
  createdAt: InstantText;
  metadata?: { email?: string };
};

/** Applications of the maker that share the account: their ids and, in the same order, their names. */
export type UserProjects = { id: string[]; name: string[] };

const PROJECT_DISPLAY_NAMES: Record<string, string> = {
  [PROJECT_ID.SOLVANE]: 'Solvane Carvesta',
  [PROJECT_ID.TIV]: 'Tiv',
  [PROJECT_ID.ZENTRIK]: 'Zentrik',
  [PROJECT_ID.VELMORA_CARVESTA]: 'Velmora Carvesta',
  [PROJECT_ID.UNARO]: 'Unaro',
};

const ask = (path: string): Promise<FetchOutcome | null> =>
  fetchRequest({
    endpoint: `/customer/${path}`,
    method: HTTP_REQUEST_TYPES.GET,
    backendService: BACKEND_SERVICES.USER,
  }).catch(() => null);

export const getObligationStatuses = async () =>
  (getData(await ask('obligation-statuses')) || null) as ObligationStatuses | null;

/** The whole outcome, for `netRouterAuth`. */
export const getDeletionTickets = async () => (await ask('tickets')) ?? null;

export async function getUserProjects(): Promise<UserProjects | null> {
  const ids = getData(await ask('projects?showTIV=false'));
  if (!Array.isArray(ids)) return null;
  return { id: ids, name: ids.map((id) => PROJECT_DISPLAY_NAMES[id] ?? id) };
}
