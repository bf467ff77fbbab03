import type { InstantText } from '@/base/phoneTime';

import { sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';

/** Only an invitation to drive can be pressed. */
export const MessageActionsEnum = {
  APPROVED: 'APPROVED',
  ADD_DRIVER_REQUEST: 'ADD_DRIVER_REQUEST',
  ADD_DRIVER_ACCEPT: 'ADD_DRIVER_ACCEPT',
  ADD_DRIVER_REJECT: 'ADD_DRIVER_REJECT',
} as const;

/** A message of the notification centre. */
export type ClientMessage = {
  _id: string;
  title?: string;
  body?: string;
  /** An HTML fragment, which follows `body`. */
  htmlArea?: string;
  date: InstantText;
  read?: boolean;
  action?: keyof typeof MessageActionsEnum;
};

export const getMessages = () => fetchApiList<ClientMessage>({ method: 'client/messages' }, 'date');

export const setReadMessages = (messages: string[]) =>
  sendApi({ method: 'client/messagesSetRead', messages });

/** `status` "ok": the operator has it. */
export const messageToOperator = (message: string) =>
  sendApi<{ status?: string }>({ method: 'client/postFeedback', message });
