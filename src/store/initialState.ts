/*
 * Gathers the starting values that the slices export into one object with the shape of the whole
 * store. A slice keeps its own defaults, and here they are put under the key by which other code
 * reads that part, as in `state.newsPopup` or `getState().profile`. The value under a key is the
 * slice's own object rather than a copy, so it must not be changed in place.
 */
import { customerProfileInitialState } from '@packages/customer-profile';

import { additionalDriverInvitesInitialState } from './additionalDriverInvites/additionalDriverInvitesSlice';
import { additionalPeriodApplicationsInitialState } from './additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { appStateInitialState } from './appState/appStateSlice';
import { authInitialState } from './auth/authSlice';
import { bannersInitialState } from './banners/bannersSlice';
import { clientBannersInitialState } from './clientBanners/clientBannersSlice';
import { localeInitialState } from './locale/localeSlice';
import { mapCountryInitialState } from './mapCountry/mapCountrySlice';
import { newsPopupInitialState } from './newsPopup/newsPopupSlice';
import { newYearGameInitialState } from './newYearGame/newYearGameSlice';
import { orderInitialState } from './order/orderSlice';
import { persistAppStateInitialState } from './persistAppState/persistAppStateSlice';
import { profileInitialState } from './profile/profileSlice';
import { promotionsInitialState } from './promotions/promotionsSlice';
import type { RootState } from './RootState';
import { tireFittingReducerInitialState } from './tireFitting/tireFittingSlice';
import { userDocumentsModalsInitialState } from './userDocumentsModals/userDocumentsModalsSlice';
import { zentrikReducerInitialState } from './zentrik/zentrikSlice';

/**
 * The `RootState` annotation lets the compiler compare this object with the type of the store, so
 * a misspelt key or a value of the wrong slice is a type error. Three of the keys end in
 * `Reducer`; the ending belongs to the key and cannot be dropped here alone.
 */
export const initialState: RootState = {
  auth: authInitialState,
  profile: profileInitialState,
  order: orderInitialState,
  appState: appStateInitialState,
  locale: localeInitialState,
  mapCountry: mapCountryInitialState,
  newYearGame: newYearGameInitialState,
  zentrikReducer: zentrikReducerInitialState,
  tireFittingReducer: tireFittingReducerInitialState,
  banners: bannersInitialState,
  promotions: promotionsInitialState,
  customerProfileReducer: customerProfileInitialState,
  persistAppState: persistAppStateInitialState,
  newsPopup: newsPopupInitialState,
  clientBanners: clientBannersInitialState,
  userDocumentsModals: userDocumentsModalsInitialState,
  additionalDriverInvites: additionalDriverInvitesInitialState,
  additionalPeriodApplications: additionalPeriodApplicationsInitialState,
};
