import type { RefusalRecord } from '@/api/answers';
import type { AppDispatch } from '@/store/RootState';
import { deleteUserAccount, loadCustomer } from '@packages/customer-profile';
import { isFetchResponseError, netRouterAuth } from '@packages/identity';
import { FETCH_API_CONNECTION_REFUSED_ERROR, fetchAPIRef } from '@packages/request';

import { getSortedTickets } from './getSortedTickets';

/** `true` once the service has taken the request. From then on the customer can't order cars. */
export const requestAccountDeletion =
  (email: string, lastDigits: string) => async (dispatch: AppDispatch) => {
    const answer = await send(email, lastDigits);
    if (answer === true) void dispatch(loadCustomer);
    return answer;
  };

const { statusCode: TIMED_OUT } = FETCH_API_CONNECTION_REFUSED_ERROR;

async function send(email: string, lastDigits: string): Promise<true | RefusalRecord | undefined> {
  const { fetchAPIData, customRequestParams } = deleteUserAccount(email, lastDigits);
  const outcome = await fetchAPIRef?.(fetchAPIData, customRequestParams, false);
  const code = outcome && 'statusCode' in outcome ? outcome.statusCode : undefined;
  if (code === 200 || code === 201) return true;
  const isBreakdown = !code || code === TIMED_OUT || code >= 500;
  if (isBreakdown && (await wasTaken())) return true;

  const refusal = await netRouterAuth(outcome ?? null);
  if (!code || !isFetchResponseError(refusal)) return undefined;
  // A breakdown that explains itself is told like a refusal.
  return refusal.message || !isBreakdown ? { code, message: refusal.message } : undefined;
}

/** The answer was lost. The request itself may have arrived, and must not be sent again then. */
async function wasTaken() {
  const tickets = await getSortedTickets();
  return tickets?.[0]?.status === 'CREATED';
}
