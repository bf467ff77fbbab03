import { TF_TICKET_ALERTS, TF_TICKET_STATUSES } from '@/api/tireFitting';
import type { TireFittingTicket } from '@/api/tireFitting';

/** The customer has asked for it. The dealership may still have to confirm. */
export const getIsCancelled = (ticket?: TireFittingTicket): boolean =>
  ticket?.status === TF_TICKET_STATUSES.REQUEST_CANCELED ||
  Boolean(ticket?.metadata?.alerts?.some(({ type }) => type === TF_TICKET_ALERTS.CANCELLATION_REQUEST));
