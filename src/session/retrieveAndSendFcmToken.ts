import { sendFcmToken } from '@/api/client';
import { retrieveFirebaseTokenAndSave } from '@packages/analytics';
import { logError } from '@packages/logger';

/** Tells the backend where to send this customer's messages, and gives its answer. */
export async function retrieveAndSendFcmToken(token: string, caller: string) {
  try {
    return await sendFcmToken(token, await retrieveFirebaseTokenAndSave());
  } catch (failure) {
    logError('>>> ROUTER', `${caller}-try-catch`, (failure as Error)?.message ?? failure);
    return undefined;
  }
}
