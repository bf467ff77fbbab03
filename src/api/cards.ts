import { fetchApi, sendApi } from './fetchApi';
import type { UCSResult } from './payments';

/** A bank card bound for payments. `Pan` shows the leading and the last four digits only. */
export type BoundCard = { Pan: string; bindingId: string };

export const getCreditCardList = () =>
  fetchApi<{ ucsinfo?: BoundCard[] }>({ method: 'client/getCreditCard' });

/** The `message` of a refusal tells why: `getCardRemovalObstacles` reads it. */
export const removePaymentCard = (Pan: string, bindingId: string) =>
  sendApi({ method: 'payment/removeUserCard', Pan, bindingId });

/** What keeps a card from being removed: debts, a running subscription, one that ended just now. */
export type CardRemovalObstacles = { debt: boolean; session: boolean; session_exp: boolean };

export function getCardRemovalObstacles(message: unknown): CardRemovalObstacles {
  let flags: Partial<CardRemovalObstacles> | null = null;
  try {
    flags = JSON.parse(String(message));
  } catch {
    // A message of another kind names none of them.
  }
  return {
    debt: Boolean(flags?.debt),
    session: Boolean(flags?.session),
    session_exp: Boolean(flags?.session_exp),
  };
}

/** Opens the gateway's page for a new card. The backend wants the access token in the body too. */
export const bindCard = (token: string) => sendApi<UCSResult>({ method: 'payment/bindUcs', token });
