import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EntityState, PayloadAction } from '@reduxjs/toolkit';

import type { UserDocumentNotice } from '@/api/documents';

import type { RootState } from '../RootState';

/** Notices about an expired or duplicate passport or driving licence, at most one of each type. */
export type UserDocumentsModalsState = EntityState<UserDocumentNotice, string>;

const notices = createEntityAdapter({ selectId: (notice: UserDocumentNotice): string => notice.type });

const userDocumentsModalsInitialState: UserDocumentsModalsState = notices.getInitialState();

const slice = createSlice({
  name: 'userDocumentsModals',
  initialState: userDocumentsModalsInitialState,
  reducers: {
    setAll(state, { payload }: PayloadAction<UserDocumentNotice[]>) {
      notices.removeAll(state);
      notices.addMany(state, payload); // of two notices of one type the first stays
    },
    removeOne: notices.removeOne,
  },
});
export const userDocumentsModalsReducer = slice.reducer;
export const userDocumentsModalsActions = slice.actions;
export const userDocumentsModalsSelectors = notices.getSelectors(
  (state: RootState) => state.userDocumentsModals,
);

/** @public The dialog asks `selectDocumentNotice`. */
export const selectFirstDocumentsModal = (state: RootState) =>
  userDocumentsModalsSelectors.selectAll(state)[0] ?? null;
