/*
 * Checks which dialog `chooseDialog` names for a given state, without drawing anything. Each row
 * lists actions, which the root reducer turns into a state, and the name expected for it. The
 * first rows take reasons away one by one and so walk down the order: PIN, documents, invitations,
 * periods, news. The later ones cover dialogs that are already open, guests and the PIN lock.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { additionalDriverInvitesActions } from '@/store/additionalDriverInvites/additionalDriverInvitesSlice';
import { additionalPeriodApplicationsActions } from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { pinCodeInitActions, setMinorUpdateNeeded, setModalOpened } from '@/store/appState/appStateSlice';
import { login, setIsFirstAuthPinCodeDisable } from '@/store/auth/authSlice';
import { newsPopupActions } from '@/store/newsPopup/newsPopupSlice';
import { initialState, rootReducer } from '@/store/rootReducer';
import { userDocumentsModalsActions } from '@/store/userDocumentsModals/userDocumentsModalsSlice';

import { chooseDialog } from './chooseDialog';

const signedIn = login({ accessToken: 'token' });
/**
 * Marks the offer of a PIN as done. Without it a customer who has signed in gets 'PIN_CODE' before
 * anything else.
 */
const offered = setIsFirstAuthPinCodeDisable();
const words = { ru: 'Продлить аренду?', en: 'One more month?' };
/**
 * The first notice has no words, the second has a body: the list as a whole must still lead to
 * 'USER_DOCUMENTS'.
 */
const document = userDocumentsModalsActions.setAll([
  { type: 'EXPIRED_DLICENSE', data: {} },
  { type: 'EXPIRED_PASSPORT', data: { body: words } },
]);
const invite = additionalDriverInvitesActions.setAll([{ sessionId: 'session' }]);
/**
 * No title and no plain description: the words in `descriptionHtml` are reason enough to ask.
 */
const period = additionalPeriodApplicationsActions.setData({ descriptionHtml: words });
/**
 * In Russian alone, which the customer of the initial state is taken not to read. The choice has
 * to pass on to the news.
 */
const wordlessPeriod = additionalPeriodApplicationsActions.setData({ title: { ru: words.ru } });
const news = newsPopupActions.setAll([{ id: 'news' }]);
const oldNews = newsPopupActions.setAll([{ id: 'news', endDate: '2020-01-01T00:00:00Z' }]);
const everything = [document, invite, period, news];

/**
 * What the row shows, the actions in order, the expected name or `null` for no dialog, and whether
 * the PIN lock is up, which it is not by default.
 */
type Row = [string, UnknownAction[], string | null, { isLocked: boolean }?];

// The order of the actions counts. `setHidden(true)` after `news` keeps the sheet closed, while
// news set after it are shown again.
test.each<Row>([
  ['offers a PIN first', [signedIn, ...everything], 'PIN_CODE'],
  [
    'sets a PIN on demand',
    [signedIn, offered, pinCodeInitActions.begin('create'), ...everything],
    'PIN_CODE',
  ],
  ['goes on with documents', [signedIn, offered, ...everything], 'USER_DOCUMENTS'],
  ['then invitations', [signedIn, offered, invite, period, news], 'ADDITIONAL_DRIVERS_INVITES'],
  ['then periods', [signedIn, offered, period, news], 'ADDITIONAL_PERIOD_APPLICATIONS'],
  ['asks nobody what they cannot read', [signedIn, offered, wordlessPeriod, news], 'NEWS_POPUP'],
  ['and ends with news', [signedIn, offered, news], 'NEWS_POPUP'],
  ['shows no expired news', [signedIn, offered, oldNews], null],
  ['shows closed news no more', [signedIn, offered, news, newsPopupActions.setHidden(true)], null],
  ['shows news loaded after that', [signedIn, offered, newsPopupActions.setHidden(true), news], 'NEWS_POPUP'],

  ["leaves a screen's own dialog alone", [signedIn, ...everything, setModalOpened('DEBTS')], 'DEBTS'],
  ['leaves an open one alone', [signedIn, ...everything, setModalOpened('NEWS_POPUP')], 'NEWS_POPUP'],
  ['opens nothing under the offer of an update', [signedIn, setMinorUpdateNeeded(), ...everything], null],
  ['closes one without a reason', [signedIn, offered, news, setModalOpened('USER_DOCUMENTS')], null],

  ['shows a guest nothing', everything, null],
  ["leaves a guest's dialog alone", [...everything, setModalOpened('WRONG_CODE')], 'WRONG_CODE'],
  ['closes what a guest must not see', [...everything, setModalOpened('NEWS_POPUP')], null],
  ['opens nothing over the PIN lock', [signedIn, offered, ...everything], null, { isLocked: true }],
  ['closes what was open', [signedIn, period, setModalOpened('PIN_CODE')], null, { isLocked: true }],
])('%s', (_does, actions, name, { isLocked } = { isLocked: false }) => {
  // The actions run one after another from the initial state, as they would in the store, so a
  // later one can undo an earlier one.
  expect(chooseDialog(actions.reduce(rootReducer, initialState), isLocked)).toBe(name);
});
