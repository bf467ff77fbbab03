import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EntityState, PayloadAction } from '@reduxjs/toolkit';

import type { Answer } from '@/api/answers';
import type { ClientBanner } from '@/api/banners';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { setNavigationState } from '../appState/appStateSlice';
import type { RootState } from '../RootState';

export const CLIENT_BANNER_TYPES = {
  LOYALTY: 'loyalty',
  PRIORITY_BOOKING: 'priorityBooking',
  PROLONGATION: 'prolongation',
  DOCUMENTS_REQUIRED: 'documentsRequired',
} as const;

/** The banners in sight, at most one of each type. */
export type ClientBannersState = EntityState<ClientBanner, string> & {
  /** What the service named last. New offers among these come into sight with the next screen. */
  latest: ClientBanner[];
};

const banners = createEntityAdapter({ selectId: (banner: ClientBanner): string => banner.bannerType });

const clientBannersInitialState: ClientBannersState = banners.getInitialState({ latest: [] });

const slice = createSlice({
  name: 'clientBanners',
  initialState: clientBannersInitialState,
  reducers: {
    /** What is due comes at once. A new offer would push away what the customer is about to press. */
    setAnswer(state, { payload }: PayloadAction<Answer<ClientBanner[]>>) {
      if (!isGoodAnswer(payload)) return;
      const mayCome = ({ bannerType }: ClientBanner) =>
        bannerType === CLIENT_BANNER_TYPES.DOCUMENTS_REQUIRED || bannerType in state.entities;
      const shown = payload.filter(mayCome);
      state.latest = payload;
      banners.removeAll(state);
      banners.addMany(state, shown); // of two banners of one type the first stays
    },
  },
  extraReducers: (builder) =>
    builder.addCase(setNavigationState, (state) => void banners.addMany(state, state.latest)),
});
export const clientBannersReducer = slice.reducer;
export const clientBannersActions = slice.actions;
export const clientBannersSelectors = banners.getSelectors((state: RootState) => state.clientBanners);

const selectBanner = (type: ClientBanner['bannerType']) => (state: RootState) =>
  clientBannersSelectors.selectById(state, type) ?? null;

/** @public Nothing counts the banners. */
export const selectClientBannersCount = clientBannersSelectors.selectTotal;
export const selectClientBannerLoyalty = selectBanner(CLIENT_BANNER_TYPES.LOYALTY);
export const selectClientBannerPriorityBooking = selectBanner(CLIENT_BANNER_TYPES.PRIORITY_BOOKING);
export const selectClientBannerProlongation = selectBanner(CLIENT_BANNER_TYPES.PROLONGATION);
export const selectClientBannerDocumentsRequired = selectBanner(CLIENT_BANNER_TYPES.DOCUMENTS_REQUIRED);
