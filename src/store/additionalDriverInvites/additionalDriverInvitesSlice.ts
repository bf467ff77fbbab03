/*
 * Keeps the received invitations in a table keyed by `sessionId`, beside the step of the dialog
 * that shows them. Each load goes through `setAll`, which replaces the table and sends the dialog
 * back to its start. The selectors read the table in the order of the answer, and the dialog takes
 * the first entry.
 */
import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EntityState, PayloadAction } from '@reduxjs/toolkit';

import type { AdditionalDriverInvite } from '@/api/drivers';

import type { RootState } from '../RootState';

export type AdditionalDriverInvitesState = EntityState<AdditionalDriverInvite, string> & {
  /** Where the dialog about the first invitation stands. */
  step: string | null;
};

/**
 * Without a `sortComparer` the ids keep the order in which they came, which decides what "first"
 * means below. Of two invitations with one `sessionId` the first stays.
 */
const invites = createEntityAdapter({ selectId: (invite: AdditionalDriverInvite) => invite.sessionId });

const additionalDriverInvitesInitialState: AdditionalDriverInvitesState = invites.getInitialState({
  step: null,
});

const slice = createSlice({
  name: 'additionalDriverInvites',
  initialState: additionalDriverInvitesInitialState,
  reducers: {
    setStep(state, { payload }: PayloadAction<string | null>) {
      state.step = payload;
    },
    // The step goes back to `null` because the first invitation may now be another one.
    setAll(state, { payload }: PayloadAction<AdditionalDriverInvite[]>) {
      invites.setAll(state, payload);
      state.step = null;
    },
  },
});
export const additionalDriverInvitesReducer = slice.reducer;
export const additionalDriverInvitesActions = slice.actions;
/** @public Those below suffice. */
export const additionalDriverInvitesSelectors = invites.getSelectors(
  (state: RootState) => state.additionalDriverInvites,
);

export const setAdditionalDriverInvitesActionsStep = additionalDriverInvitesActions.setStep;
/** @public The dialog is about the first one alone. */
export const selectAdditionalDriverInvites = additionalDriverInvitesSelectors.selectAll;
export const selectAdditionalDriverInvitesCount = additionalDriverInvitesSelectors.selectTotal;
export const selectFirstAdditionalDriverInvite = (state: RootState) =>
  selectAdditionalDriverInvites(state)[0] ?? null;
export const selectAdditionalDriverInviteStep = (state: RootState) => state.additionalDriverInvites.step;
