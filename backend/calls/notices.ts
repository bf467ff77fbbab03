/*
 * Hands out the notices stored on the account and records what the customer has done with them.
 * Reading calls return the stored lists, with messages cut down to one language. The others
 * replace a list or clear a field on the account, so the next reading call shows the change.
 */
import type { Message } from '../world/Account.ts';
import { currentStatus } from '../world/documentCheck.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/** What the service has to say to a customer: banners, messages, news and dialogs. */
export const noticeCalls: Calls = {
  'client/getBanners': ({ account }) => account.banners,

  'client/getRescoringStatus': ({ world, account }) => {
    // Called for its effect on the account, as its result is dropped; rescoring is read only
    // afterwards.
    currentStatus(world, account);
    return account.rescoring;
  },

  'client/messages': ({ account, lang }) =>
    account.messages.map(({ title, body, htmlArea, ...message }) => ({
      ...message,
      title: title?.[lang],
      body: body?.[lang],
      htmlArea: htmlArea?.[lang],
    })),

  'client/messagesSetRead': ({ account, params }: CallRequest<{ messages: string[] }>) => {
    // A message once read stays read, even when its id isn't in the list.
    const isRead = (message: Message) => message.read || params.messages.includes(message._id);
    account.messages = account.messages.map((message) => ({ ...message, read: isRead(message) }));
    return done;
  },

  'client/popupNotifications': ({ account }) => account.news,

  'client/deletePopup': ({ account, params }: CallRequest<{ _popupId: string }>) => {
    // An id that isn't there leaves the news as they are.
    account.news = account.news.filter((item) => item._id !== params._popupId);
    return done;
  },

  'client/postFeedback': () => done,

  'reservationSession/getAdditionalPeriodApplications': ({ account }) => account.periodApplication,

  'reservationSession/resolveAdditionalPeriodApplication': ({ account }) => {
    account.periodApplication = undefined;
    return done;
  },

  // Nothing in the application asks for it yet.
  'nest-carvesta/users/getActiveNotifications': () => null,

  'GET nest-carvesta/users/docs/expiration-or-duplicates': ({ account }) => account.documentNotices,

  'POST nest-carvesta/users/docs/modal-set-read': ({ account, params }: CallRequest<{ type: string }>) => {
    // Removes by type, so several notices of one type go together.
    account.documentNotices = account.documentNotices.filter((notice) => notice.type !== params.type);
    return done;
  },
};
