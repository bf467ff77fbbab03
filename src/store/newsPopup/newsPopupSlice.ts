/*
 * Keeps the news of the popup by id, with one flag that hides them together. Expired items stay in
 * the state until somebody replaces the list; the selectors leave them out by comparing their end
 * with the current minute.
 */
import { createEntityAdapter, createSelector, createSlice } from '@reduxjs/toolkit';
import type { EntityState, PayloadAction } from '@reduxjs/toolkit';

import type { BilingualText } from '@/base/BilingualText';
import type { InstantText } from '@/base/phoneTime';
import type { ValueOf } from '@/base/ValueOf';

import type { RootState } from '../RootState';

/** A "vozodered" item is completed with the cards of that tariff. */
export const NEWS_POPUP_ITEM_TYPES = { DEFAULT: 'default', VOZODERED: 'vozodered' } as const;

/** A locale key, or the text itself in both languages. */
export type NewsPopupText = string | BilingualText;

export type NewsPopupItem = {
  id: string;
  type?: ValueOf<typeof NEWS_POPUP_ITEM_TYPES>;
  title?: NewsPopupText;
  text1?: NewsPopupText;
  text2?: NewsPopupText;
  text3?: NewsPopupText;
  badge?: NewsPopupText;
  image?: { uri: string };
  startDate?: InstantText;
  endDate?: InstantText;
};

export type NewsPopupState = EntityState<NewsPopupItem, string> & { hidden: boolean };

/**
 * Without a comparer the adapter keeps the items in the order in which they were given.
 */
const news = createEntityAdapter<NewsPopupItem>();

const newsPopupInitialState: NewsPopupState = news.getInitialState({ hidden: false });

const slice = createSlice({
  name: 'newsPopup',
  initialState: newsPopupInitialState,
  reducers: {
    setHidden(state, { payload }: PayloadAction<boolean>) {
      state.hidden = payload;
    },
    setAll(state, { payload }: PayloadAction<NewsPopupItem[]>) {
      news.setAll(state, payload);
      state.hidden = false; // closing the sheet dismisses these news, not the next ones
    },
  },
});
export const newsPopupReducer = slice.reducer;
export const newsPopupActions = slice.actions;
/**
 * Bound to the root state, so callers pass the whole state and not this slice.
 */
export const newsPopupSelectors = news.getSelectors((state: RootState) => state.newsPopup);

export const newsPopupSetHidden = newsPopupActions.setHidden;
export const selectIsNewsPopupHidden = (state: RootState) => state.newsPopup.hidden;

/**
 * The minute is an argument because the result depends on it. Calls within one minute pass the
 * same number and get the remembered list.
 */
const selectNewsOfMinute = createSelector(
  [newsPopupSelectors.selectAll, (_: RootState, minute: number) => minute],
  (items, minute) => {
    // At 12:30:45 the minute is 12:30:00, so an item that ended at 12:30:20 is still shown and
    // goes at 12:31:00.
    const isExpired = ({ endDate }: NewsPopupItem) => endDate && new Date(endDate).getTime() <= minute;
    // When nothing has expired the same array is returned, so a new minute alone does not look
    // like a change to subscribers.
    return items.some(isExpired) ? items.filter((item) => !isExpired(item)) : items;
  },
);

/** An item without an end stays news for ever. */
export const selectNotExpiredNewsPopupEntities = (state: RootState) =>
  selectNewsOfMinute(state, new Date().setSeconds(0, 0));
export const selectNotExpiredNewsPopupEntitiesTotal = (state: RootState) =>
  selectNotExpiredNewsPopupEntities(state).length;
