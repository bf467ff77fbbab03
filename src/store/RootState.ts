import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import type { CustomerState } from '@packages/customer-profile';

import type { AdditionalDriverInvitesState } from './additionalDriverInvites/additionalDriverInvitesSlice';
import type { AdditionalPeriodApplicationsState } from './additionalPeriodApplications/additionalPeriodApplicationsSlice';
import type { AppRuntimeState } from './appState/appStateSlice';
import type { AuthState } from './auth/authSlice';
import type { BannersState } from './banners/bannersSlice';
import type { ClientBannersState } from './clientBanners/clientBannersSlice';
import type { LocaleState } from './locale/localeSlice';
import type { MapCountryState } from './mapCountry/mapCountrySlice';
import type { NewsPopupState } from './newsPopup/newsPopupSlice';
import type { NewYearGameState } from './newYearGame/newYearGameSlice';
import type { OrderState } from './order/orderSlice';
import type { PersistAppState } from './persistAppState/persistAppStateSlice';
import type { ProfileState } from './profile/profileSlice';
import type { PromotionsState } from './promotions/promotionsSlice';
import type { TireFittingState } from './tireFitting/tireFittingSlice';
import type { UserDocumentsModalsState } from './userDocumentsModals/userDocumentsModalsSlice';
import type { ZentrikState } from './zentrik/zentrikSlice';

/** What more than one screen knows. `persistedSlices` outlive a restart, `rootReducer` says what a sign-out leaves. */
export type RootState = {
  auth: AuthState;
  profile: ProfileState;
  order: OrderState;
  appState: AppRuntimeState;
  locale: LocaleState;
  mapCountry: MapCountryState;
  newYearGame: NewYearGameState;
  zentrikReducer: ZentrikState;
  tireFittingReducer: TireFittingState;
  banners: BannersState;
  promotions: PromotionsState;
  customerProfileReducer: CustomerState;
  persistAppState: PersistAppState;
  newsPopup: NewsPopupState;
  clientBanners: ClientBannersState;
  userDocumentsModals: UserDocumentsModalsState;
  additionalDriverInvites: AdditionalDriverInvitesState;
  additionalPeriodApplications: AdditionalPeriodApplicationsState;
};

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
