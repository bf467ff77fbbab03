import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EntityState, PayloadAction } from '@reduxjs/toolkit';

import type { ClientBanner } from '@/api/banners';

import type { RootState } from '../RootState';

export const CLIENT_BANNER_TYPES = {
  LOYALTY: 'loyalty',
  PRIORITY_BOOKING: 'priorityBooking',
  PROLONGATION: 'prolongation',
  DOCUMENTS_REQUIRED: 'documentsRequired',
} as const;

/** At most one banner of each type. */
export type ClientBannersState = EntityState<ClientBanner, string>;

const banners = createEntityAdapter({ selectId: (banner: ClientBanner): string => banner.bannerType });

export const clientBannersInitialState: ClientBannersState = banners.getInitialState();

const slice = createSlice({
  name: 'clientBanners',
  initialState: clientBannersInitialState,
  reducers: {
    setAll(state, { payload }: PayloadAction<ClientBanner[]>) {
      banners.removeAll(state);
      banners.addMany(state, payload); // of two banners of one type the first stays
    },
  },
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
