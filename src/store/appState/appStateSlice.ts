/*
 * Collects facts about the running application in one slice: errors, versions, regions, the open
 * dialog, the current route and the course of setting a PIN. Plain actions carry the facts in, and
 * most cases are built by `storeIn`, which copies the payload into a field, or `become`, which
 * writes fixed values. The PIN part is an object that exists between `begin` and `finish`, and its
 * other actions do nothing outside that span. Two of the actions reach further than this slice:
 * `setVehicleID` belongs to `profile`, and `setNavigationState` also brings waiting client banners
 * into sight.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { VehicleId } from '@/api/VehicleId';
import type { Region } from '@/base/regions';
import type { PinDigest } from '@packages/pin';
import type { BiometryKind } from '@platform/biometry.types';

import { actionTypes } from '../actionTypes';
import { become, storeIn } from '../cases';
import { setVehicleID } from '../profile/profileSlice';
import type { RootState } from '../RootState';

/** A route as the navigator reports it. */
export type RouteEntry = { name: string; key?: string; params?: object };

export type PinCodeInitStep = 'request' | 'create' | 'confirm' | 'biometry';

/** The offer to set a PIN and what follows from it. */
export type PinCodeInitState = {
  /**
   * The reducer takes whatever step it is given; the order of the steps is up to the sender.
   */
  step: PinCodeInitStep;
  /** The first entry, kept to be compared with the second. */
  pinFirstStep: PinDigest | null;
  /** What the device can recognise its owner by. */
  availableBiometry: BiometryKind | null;
};

/** What the running application knows about itself. Nothing of it outlives a restart. */
export type AppRuntimeState = {
  isError: boolean;
  /** The installed version. */
  currentVersion: string;
  /** The application's page in the platform's store. Only Android has a package name. */
  store: { packageName: string; url: string };
  isMinorUpdateNeeded: boolean;
  isCardValidationNeeded: boolean;
  /**
   * Set and emptied together with `isCardValidationNeeded`, so it is `''` while no validation is
   * asked for.
   */
  emailForCardValidation: string;
  /** The car last in hand. It stays when `profile` forgets its own at the end of a rent. Nothing reads it yet. */
  vehicleID: VehicleId;
  /**
   * Replaced as a whole. A report without `prevRoute` therefore forgets the earlier one. Routes
   * may carry functions in `params`, which is why the store runs without the serializable check.
   */
  navigationState: { currentRoute?: RouteEntry; prevRoute?: RouteEntry };
  /**
   * This flag and the next two only go from false to true in the cases below. They are
   * independent: setting one does not set the others.
   */
  isFirebaseSetupRequested: boolean;
  isFirebaseSetupStarted: boolean;
  isFirebaseEnabled: boolean;
  /**
   * The order matters, because `findCity` searches the first region alone. While the list is empty
   * it finds nothing, so `getLocationUserCity` falls back to `USER_DEFAULT_REGION` and
   * `getTimezoneUser` hands on `undefined`.
   */
  availableRegions: Region[];
  /** Name of the open dialog. Only one is open at a time. */
  openedModal: string | null;
  /** Present while the customer sets a PIN. */
  pinCodeInit: PinCodeInitState | null;
  dontShowPaymentDisclaimerAnymore: boolean;
  /** The service has turned the customer away, and they have read it. */
  isRefusalSeen: boolean;
};

export const appStateInitialState: AppRuntimeState = {
  isError: false,
  currentVersion: '',
  store: { packageName: '', url: '' },
  isMinorUpdateNeeded: false,
  isCardValidationNeeded: false,
  emailForCardValidation: '',
  vehicleID: '',
  navigationState: {},
  isFirebaseSetupRequested: false,
  isFirebaseSetupStarted: false,
  isFirebaseEnabled: false,
  availableRegions: [],
  openedModal: null,
  pinCodeInit: null,
  dontShowPaymentDisclaimerAnymore: false,
  isRefusalSeen: false,
};

export const setError = createAction(actionTypes.SET_ERROR);
export const clearError = createAction(actionTypes.CLEAR_ERROR);
export const currentVersionChanged = createAction<string>(actionTypes.CURRENT_VERSION_CHANGED);
export const packageNameChanged = createAction<string>(actionTypes.PACKAGE_NAME_WAS_SET);
export const storeUrlChanged = createAction<string>(actionTypes.STORE_URL_WAS_SET);
export const setMinorUpdateNeeded = createAction(actionTypes.MINOR_UPDATE_NEEDED);
export const setUpdateNotNeeded = createAction(actionTypes.UPDATE_NOT_NEEDED);
/**
 * The payload is the e-mail address to be stored with the flag.
 */
export const setCardValidationNeeded = createAction<string>(actionTypes.CARD_VALIDATION_NEEDED);
export const resetCardValidationNeeded = createAction(actionTypes.CARD_VALIDATION_PASSED);
export const setFirebaseSetupRequested = createAction(actionTypes.SET_FIREBASE_SETUP_REQUESTED);
export const setFirebaseSetupStarted = createAction(actionTypes.SET_FIREBASE_SETUP_STARTED);
export const setFirebaseEnabled = createAction(actionTypes.SET_FIREBASE_ENABLED);
export const setAvailableRegions = createAction<Region[]>(actionTypes.SET_AVAILABLE_REGIONS);
/**
 * A name opens that dialog in place of whichever was open; `null` closes it.
 */
export const setModalOpened = createAction<string | null>(actionTypes.SET_MODAL_OPENED);
/** @public Nothing sends it: whoever closes a dialog sets `null`. */
export const clearModalOpened = createAction(actionTypes.CLEAR_MODAL_OPENED);
/**
 * `clientBanners` listens to this too and adds its `latest` banners on each such action, so an
 * extra dispatch can bring new offers into sight early.
 */
export const setNavigationState = createAction<AppRuntimeState['navigationState']>(
  actionTypes.SET_NAVIGATION_STATE,
);
export const setDontShowPaymentDisclaimerAnymore = createAction(
  actionTypes.SET_DONT_SHOW_PAYMENT_DISCLAIMER_ANYMORE,
);
export const setRefusalSeen = createAction(actionTypes.SET_REFUSAL_SEEN);

/**
 * `begin` must come first, since the three setters need the object it makes. `actionLog` hides the
 * payload of `setPinFirstStep`; another action that carries a PIN digest has to be added to its
 * `isAboutPin`.
 */
export const pinCodeInitActions = {
  begin: createAction<PinCodeInitStep | undefined>(actionTypes.SET_PIN_CODE_INIT_BEGIN),
  finish: createAction(actionTypes.SET_PIN_CODE_INIT_FINISH),
  setStep: createAction<PinCodeInitStep>(actionTypes.SET_PIN_CODE_INIT_STEP),
  setPinFirstStep: createAction<PinDigest | null>(actionTypes.SET_PIN_CODE_INIT_DATA),
  setAvailableBiometry: createAction<BiometryKind | null>(actionTypes.SET_PIN_CODE_INIT_BIOMETRY),
};

export const appStateReducer = createReducer(appStateInitialState, (builder) =>
  builder
    .addCase(setError, become({ isError: true }))
    .addCase(clearError, become({ isError: false }))
    .addCase(currentVersionChanged, storeIn('currentVersion'))
    .addCase(packageNameChanged, (state, { payload }) => {
      // Written by hand because `storeIn` reaches only top-level fields. The `url` beside it must
      // survive, as the two arrive in separate actions.
      state.store.packageName = payload;
    })
    .addCase(storeUrlChanged, (state, { payload }) => {
      state.store.url = payload;
    })
    .addCase(setMinorUpdateNeeded, become({ isMinorUpdateNeeded: true }))
    .addCase(setUpdateNotNeeded, become({ isMinorUpdateNeeded: false }))
    .addCase(setCardValidationNeeded, (state, { payload }) => {
      // The flag and the address change in one action, so nobody sees the request without its
      // address.
      state.isCardValidationNeeded = true;
      state.emailForCardValidation = payload;
    })
    .addCase(resetCardValidationNeeded, become({ isCardValidationNeeded: false, emailForCardValidation: '' }))
    .addCase(setVehicleID, storeIn('vehicleID'))
    .addCase(setFirebaseSetupRequested, become({ isFirebaseSetupRequested: true }))
    .addCase(setFirebaseSetupStarted, become({ isFirebaseSetupStarted: true }))
    .addCase(setFirebaseEnabled, become({ isFirebaseEnabled: true }))
    .addCase(setAvailableRegions, storeIn('availableRegions'))
    .addCase(setModalOpened, storeIn('openedModal'))
    .addCase(clearModalOpened, become({ openedModal: null }))
    .addCase(setNavigationState, storeIn('navigationState'))
    .addCase(setDontShowPaymentDisclaimerAnymore, become({ dontShowPaymentDisclaimerAnymore: true }))
    .addCase(setRefusalSeen, become({ isRefusalSeen: true }))

    .addCase(pinCodeInitActions.begin, (state, { payload = 'request' }) => {
      // Always a fresh object: beginning again midway drops the first entry and the known
      // biometry. Only an `undefined` payload means `'request'`; `begin('create')` skips the offer
      // and starts at `'create'`.
      state.pinCodeInit = { step: payload, pinFirstStep: null, availableBiometry: null };
    })
    .addCase(pinCodeInitActions.finish, become({ pinCodeInit: null }))
    .addCase(pinCodeInitActions.setStep, (state, { payload }) => {
      // After `finish` the object is gone, and a step that comes late is ignored rather than
      // reviving it.
      if (state.pinCodeInit) state.pinCodeInit.step = payload;
    })
    .addCase(pinCodeInitActions.setPinFirstStep, (state, { payload }) => {
      // `null` forgets the first entry, for instance to have it typed anew, without leaving the
      // current step.
      if (state.pinCodeInit) state.pinCodeInit.pinFirstStep = payload;
    })
    .addCase(pinCodeInitActions.setAvailableBiometry, (state, { payload }) => {
      if (state.pinCodeInit) state.pinCodeInit.availableBiometry = payload;
    }),
);

export const selectIsFirebaseEnabled = (state: RootState) => state.appState.isFirebaseEnabled;
export const selectIsFirebaseSetupStarted = (state: RootState) => state.appState.isFirebaseSetupStarted;
export const selectAvailableRegions = (state: RootState) => state.appState.availableRegions;
