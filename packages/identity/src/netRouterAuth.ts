import type { FetchOutcome } from '@packages/request';

import { connections } from './connectIdentity';
import { formErrorMessage } from './responseError';
import type { FetchResponseError } from './responseError';

/** The statuses by which the identity service turns a customer out. */
export const LOGOUT_STATUS_CODES = [401, 404];

/**
 * What an answer of the identity service comes to: its content, an error record, or nothing when it has
 * just signed the customer out.
 */
export async function netRouterAuth<Content>(
  answer: FetchOutcome | null,
): Promise<Content | FetchResponseError | undefined> {
  if (!answer || !('data' in answer) || !answer.data) {
    return formErrorMessage('', answer && 'statusCode' in answer ? answer.statusCode : undefined);
  }
  const { statusCode, data } = answer;
  if (statusCode === 200 || statusCode === 201) return data as Content;
  if (LOGOUT_STATUS_CODES.includes(statusCode)) {
    connections.logout();
    return undefined;
  }
  const { error, message } = data as { error?: unknown; message?: string };
  return formErrorMessage(error, statusCode, message);
}
