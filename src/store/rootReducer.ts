/*
 * Joins the reducers of the slices and puts a step before them that forgets the customer. Each
 * action passes `forgetCustomer` first, and the slices then reduce the state it returns.
 * Forgetting takes two steps: a sign-out resets all but three slices, and the next login empties
 * the customer record that was kept until then.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { UnknownAction } from '@reduxjs/toolkit';

import { customerProfileInitialState, customerProfileReducer } from '@packages/customer-profile';

import { additionalDriverInvitesReducer } from './additionalDriverInvites/additionalDriverInvitesSlice';
import { additionalPeriodApplicationsReducer } from './additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { appStateReducer } from './appState/appStateSlice';
import { authReducer, login } from './auth/authSlice';
import { bannersReducer } from './banners/bannersSlice';
import { clientBannersReducer } from './clientBanners/clientBannersSlice';
import { localeReducer } from './locale/localeSlice';
import { logoutAndClearStore } from './logoutAndClearStore';
import { mapCountryReducer } from './mapCountry/mapCountrySlice';
import { newsPopupReducer } from './newsPopup/newsPopupSlice';
import { newYearGameReducer } from './newYearGame/newYearGameSlice';
import { orderReducer } from './order/orderSlice';
import { persistAppStateReducer } from './persistAppState/persistAppStateSlice';
import { profileReducer } from './profile/profileSlice';
import { promotionsReducer } from './promotions/promotionsSlice';
import type { RootState } from './RootState';
import { tireFittingReducer } from './tireFitting/tireFittingSlice';
import { userDocumentsModalsReducer } from './userDocumentsModals/userDocumentsModalsSlice';
import { zentrikReducer } from './zentrik/zentrikSlice';

/**
 * A key is also the slice's name in the state: `loadTireFitting` reads `tireFittingReducer`, for
 * example, so a renamed key breaks its readers.
 */
export const reduceSlices = combineReducers({
  auth: authReducer,
  profile: profileReducer,
  order: orderReducer,
  appState: appStateReducer,
  locale: localeReducer,
  mapCountry: mapCountryReducer,
  newYearGame: newYearGameReducer,
  zentrikReducer,
  tireFittingReducer,
  banners: bannersReducer,
  promotions: promotionsReducer,
  customerProfileReducer,
  persistAppState: persistAppStateReducer,
  newsPopup: newsPopupReducer,
  clientBanners: clientBannersReducer,
  userDocumentsModals: userDocumentsModalsReducer,
  additionalDriverInvites: additionalDriverInvitesReducer,
  additionalPeriodApplications: additionalPeriodApplicationsReducer,
});

/**
 * Given `undefined`, each slice answers with its own initial state. A sign-out goes back to this
 * object.
 */
export const initialState = reduceSlices(undefined, { type: 'start' });

export const rootReducer = (state: RootState = initialState, action: UnknownAction): RootState =>
  reduceSlices(forgetCustomer(state, action), action);

function forgetCustomer(state: RootState, action: UnknownAction): RootState {
  if (logoutAndClearStore.match(action)) {
    const { locale, customerProfileReducer: customer, persistAppState } = state;
    return { ...initialState, locale, customerProfileReducer: customer, persistAppState };
  }
  // The customer record outlives a sign-out, but the next customer must not see it.
  if (login.match(action) && !state.auth.isAuthorized) {
    // `isAuthorized` is still the value from before this `login`, as the auth slice has its turn
    // later. A login during a session therefore keeps the record.
    return { ...state, customerProfileReducer: customerProfileInitialState };
  }
  // The same object, not a copy: an action that changes no slice then leaves the state identical,
  // and subscribers see no change.
  return state;
}
