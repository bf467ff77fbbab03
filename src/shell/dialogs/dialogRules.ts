/*
 * A table that ties each self-opening dialog to a test on the state and to the actions that undo
 * it. `chooseDialog` filters the list by `isDue` and takes the first name left, so the order of
 * the entries decides which dialog gets a free slot; one that is already open is not displaced by
 * a more urgent one. `putAsideDialog` dispatches `forget` before it frees the slot, so that the
 * same reason does not bring the dialog straight back.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { MODALS } from '@/base/MODALS';
import {
  additionalDriverInvitesActions,
  selectAdditionalDriverInvitesCount,
} from '@/store/additionalDriverInvites/additionalDriverInvitesSlice';
import {
  additionalPeriodApplicationsActions,
  selectAdditionalPeriodApplications,
} from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { pinCodeInitActions } from '@/store/appState/appStateSlice';
import { setIsFirstAuthPinCodeDisable } from '@/store/auth/authSlice';
import {
  newsPopupSetHidden,
  selectIsNewsPopupHidden,
  selectNotExpiredNewsPopupEntitiesTotal,
} from '@/store/newsPopup/newsPopupSlice';
import type { RootState } from '@/store/RootState';
import { userDocumentsModalsActions } from '@/store/userDocumentsModals/userDocumentsModalsSlice';

import { hasWords } from './hasWords';
import { selectDocumentNotice } from './selectDocumentNotice';

type DialogRule = {
  name: string;
  /** There is a reason to show it to a customer who is signed in. */
  isDue: (state: RootState) => boolean;
  /** Take the reason away until the backend next reports one. */
  forget: UnknownAction[];
};

/** The dialogs that open by themselves above any screen, the most urgent first. */
export const dialogRules: DialogRule[] = [
  {
    name: MODALS.PIN_CODE,
    // Either reason is enough, so `forget` has an action for each: with one left out, the other
    // reason could keep the dialog due.
    isDue: ({ auth, appState }) => auth.isFirstTimeAuthWithPinCode || appState.pinCodeInit !== null,
    forget: [setIsFirstAuthPinCodeDisable(), pinCodeInitActions.finish()],
  },
  {
    name: MODALS.USER_DOCUMENTS,
    isDue: (state) => Boolean(selectDocumentNotice(state)),
    forget: [userDocumentsModalsActions.setAll([])],
  },
  {
    name: MODALS.ADDITIONAL_DRIVERS_INVITES,
    isDue: (state) => selectAdditionalDriverInvitesCount(state) > 0,
    forget: [additionalDriverInvitesActions.setAll([])],
  },
  {
    name: MODALS.ADDITIONAL_PERIOD_APPLICATIONS,
    isDue(state) {
      // Without an application all three texts are undefined, and `hasWords` then answers false.
      const { title, description, descriptionHtml } = selectAdditionalPeriodApplications(state) ?? {};
      return hasWords(state, [title, description, descriptionHtml]);
    },
    forget: [additionalPeriodApplicationsActions.setData(null)],
  },
  {
    name: MODALS.NEWS_POPUP,
    isDue: (state) => selectNotExpiredNewsPopupEntitiesTotal(state) > 0 && !selectIsNewsPopupHidden(state),
    forget: [newsPopupSetHidden(true)],
  },
];
