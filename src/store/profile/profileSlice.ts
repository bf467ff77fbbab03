import { createAction, createReducer } from '@reduxjs/toolkit';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { UserProfile } from '@/api/client';
import type { ActiveDriving } from '@/api/driving';
import type { OrderCreateResult } from '@/api/orders';
import type { UserPromotion } from '@/api/promotions';
import type { VehicleId } from '@/api/VehicleId';
import { USER_COUNTRY } from '@/base/accounts';
import { PAYMENT_METHOD } from '@/base/payments';
import { PROMOTIONS } from '@/base/promotions';
import type { RouteParams } from '@/base/ScreenProps';
import type { PhotoFile } from '@platform/photo.types';

import { actionTypes } from '../actionTypes';
import { become, storeIn } from '../cases';
import type { RootState } from '../RootState';
import { getPromotions } from './getPromotions';
import { getUserIsWinNewYearGame } from './getUserIsWinNewYearGame';

export type VerificationPhotos = {
  passportPhoto: PhotoFile | null;
  registrationPhoto: PhotoFile | null;
  licenseFrontPhoto: PhotoFile | null;
  licenseBackPhoto: PhotoFile | null;
  selfiePhoto: PhotoFile | null;
};

export type UserMessages = { total: number; read: number; unread: number };

/** A first payment that was made, or may have been, and whose rent the service has not shown yet. */
export type AwaitedPayment = {
  order: RouteParams['Payment'];
  /** The rents before it: a further one confirms it. */
  rentsBefore: ActiveDriving[];
  /** In milliseconds, as `Date.now` tells it. */
  time: number;
  /** The customer has read at home where the rent will be. */
  isTold?: boolean;
};

/** It can be paid, or has been. Whoever pays for the same thing again gets it again, and pays once. */
export type OpenOrder = {
  /** The address of the gateway's page, or the id of an ordered rent. */
  id: string | number;
  /** What has ordered it, as text. */
  call: string;
  answer: unknown;
  /** In milliseconds, as `Date.now` tells it. */
  time: number;
};

/** What the application knows about the signed-in customer. */
export type ProfileState = {
  /** The profile as the backend last sent it. */
  origin: Partial<UserProfile>;
  /** The car and the id of the rent in hand. */
  vehicleID: VehicleId;
  sessionID: string;
  isRentWait: boolean;
  isRentGoing: boolean;
  awaitedPayment: AwaitedPayment | null;
  openOrders: OpenOrder[];
  /** The backend lets this customer read the application's log. */
  allowDev: boolean;
  userCountry: string;
  userCity: string | null;
  /** The city's hours from UTC. */
  userTimezone: number;
  /** Who pays, one of `PAYMENT_METHOD`. */
  paymentMethod: number;
  userVerificationPhotos: VerificationPhotos;
  userId: string | number | null;
  userMessages: UserMessages;
  promotions: UserPromotion[];
  promotionNewYearGame: UserPromotion | null;
  isWinGame: boolean;
  emailForUserDeletion: string;
  isEarlySubscriptionFinishInProgress: boolean;
};

const { REGISTRATION_COMPLETED } = CARVESTA_USER_STATUSES;

const noPhotos: VerificationPhotos = {
  passportPhoto: null,
  registrationPhoto: null,
  licenseFrontPhoto: null,
  licenseBackPhoto: null,
  selfiePhoto: null,
};
const noMessages: UserMessages = { total: 0, read: 0, unread: 0 };

const profileInitialState: ProfileState = {
  origin: {},
  vehicleID: '',
  sessionID: '',
  isRentWait: false,
  isRentGoing: false,
  awaitedPayment: null,
  openOrders: [],
  allowDev: false,
  userCountry: USER_COUNTRY.RUSSIA,
  userCity: null,
  userTimezone: 3,
  paymentMethod: PAYMENT_METHOD.NATURAL_PERSON,
  userVerificationPhotos: noPhotos,
  userId: null,
  userMessages: noMessages,
  promotions: [],
  promotionNewYearGame: null,
  isWinGame: false,
  emailForUserDeletion: '',
  isEarlySubscriptionFinishInProgress: false,
};

export const setUserProfileOrigin = createAction<Partial<UserProfile>>(actionTypes.SET_USER_PROFILE_ORIGIN);
export const setUserMessages = createAction<UserMessages | null | undefined>(actionTypes.SET_USER_MESSAGES);
export const setUserId = createAction<ProfileState['userId']>(actionTypes.SET_USER_ID);
export const setVehicleID = createAction<ProfileState['vehicleID']>(actionTypes.SET_VEHICLE_ID);
export const clearVehicleID = createAction(actionTypes.CLEAR_VEHICLE_ID);
export const setSessionID = createAction<string>(actionTypes.SET_SESSION_ID);
export const clearSessionID = createAction(actionTypes.CLEAR_SESSION_ID);
export const setRentIsGoing = createAction(actionTypes.SET_RENT_IS_GOING);
export const clearRentIsGoing = createAction(actionTypes.CLEAR_RENT_IS_GOING);
export const setRentIsWait = createAction(actionTypes.SET_RENT_IS_WAIT);
export const clearRentIsWait = createAction(actionTypes.CLEAR_RENT_IS_WAIT);
export const setAwaitedPayment = createAction<AwaitedPayment | null>(actionTypes.SET_AWAITED_PAYMENT);
export const setOpenOrders = createAction<OpenOrder[]>('profile/setOpenOrders');
export const setAllowDev = createAction<boolean>(actionTypes.SET_ALLOW_DEV);
/** City and time zone change together: dispatch `setNewUserCityAndUserTimezone` instead. */
export const setUserCity = createAction<string | null>(actionTypes.SET_USER_CITY);
export const setUserTimezone = createAction<number>(actionTypes.SET_USER_TIMEZONE);
export const setPaymentMethod = createAction<number>(actionTypes.SET_PAYMENT_METHOD);
export const setPassportPhoto = createAction<PhotoFile>(actionTypes.SET_PASSPORT_PHOTO);
export const clearPassportPhoto = createAction(actionTypes.CLEAR_PASSPORT_PHOTO);
export const setRegistrationPhoto = createAction<PhotoFile>(actionTypes.SET_REGISTRATION_PHOTO);
export const clearRegistrationPhoto = createAction(actionTypes.CLEAR_REGISTRATION_PHOTO);
export const setLicenseFrontPhoto = createAction<PhotoFile>(actionTypes.SET_LICENSE_FRONT_PHOTO);
export const clearLicenseFrontPhoto = createAction(actionTypes.CLEAR_LICENSE_FRONT_PHOTO);
export const setLicenseBackPhoto = createAction<PhotoFile>(actionTypes.SET_LICENSE_BACK_PHOTO);
export const clearLicenseBackPhoto = createAction(actionTypes.CLEAR_LICENSE_BACK_PHOTO);
export const setSelfiePhoto = createAction<PhotoFile>(actionTypes.SET_SELFIE_PHOTO);
export const clearSelfiePhoto = createAction(actionTypes.CLEAR_SELFIE_PHOTO);
export const clearVerificationPhotos = createAction(actionTypes.CLEAR_VERIFICATION_PHOTOS);
export const setEmailForUserDeletion = createAction<string>(actionTypes.SET_EMAIL_FOR_USER_DELETION);
export const setEarlySubscriptionFinishInProgress = createAction(
  actionTypes.SET_EARLY_SUBSCRIPTION_FINISH_IN_PROGRESS,
);
export const clearEarlySubscriptionFinishInProgress = createAction(
  actionTypes.CLEAR_EARLY_SUBSCRIPTION_FINISH_IN_PROGRESS,
);

const photoActions = {
  passportPhoto: [setPassportPhoto, clearPassportPhoto],
  registrationPhoto: [setRegistrationPhoto, clearRegistrationPhoto],
  licenseFrontPhoto: [setLicenseFrontPhoto, clearLicenseFrontPhoto],
  licenseBackPhoto: [setLicenseBackPhoto, clearLicenseBackPhoto],
  selfiePhoto: [setSelfiePhoto, clearSelfiePhoto],
} as const;

export const profileReducer = createReducer(profileInitialState, (builder) => {
  builder
    .addCase(setUserProfileOrigin, (state, { payload }) => {
      // The check has passed: the service has the photos, though its answer to them may never have come.
      if (payload.status === REGISTRATION_COMPLETED && state.origin.status !== REGISTRATION_COMPLETED)
        state.userVerificationPhotos = noPhotos;
      state.origin = payload;
      state.userMessages = payload.messages ?? noMessages;
    })
    .addCase(setUserMessages, (state, { payload }) => {
      state.userMessages = payload ?? noMessages;
    })
    .addCase(setUserId, storeIn('userId'))
    .addCase(setVehicleID, storeIn('vehicleID'))
    .addCase(clearVehicleID, become({ vehicleID: '' }))
    .addCase(setSessionID, storeIn('sessionID'))
    .addCase(clearSessionID, become({ sessionID: '' }))
    .addCase(setRentIsGoing, become({ isRentGoing: true }))
    .addCase(clearRentIsGoing, become({ isRentGoing: false }))
    .addCase(setRentIsWait, (state) => {
      state.isRentWait = true;
      const payment = state.awaitedPayment;
      // A car that was booked before says nothing of what was paid. Any other does: it need not be the offered one.
      if (!payment || payment.rentsBefore.some(({ vehicle_id }) => vehicle_id === state.vehicleID)) return;
      state.awaitedPayment = null;
      // Whichever order it was: the same choice is another rent now.
      state.openOrders = state.openOrders.filter(({ answer }) => !(answer as OrderCreateResult).order_id);
    })
    .addCase(clearRentIsWait, become({ isRentWait: false }))
    .addCase(setAwaitedPayment, storeIn('awaitedPayment'))
    .addCase(setOpenOrders, storeIn('openOrders'))
    .addCase(setAllowDev, storeIn('allowDev'))
    .addCase(setUserCity, storeIn('userCity'))
    .addCase(setUserTimezone, storeIn('userTimezone'))
    .addCase(setPaymentMethod, storeIn('paymentMethod'))
    .addCase(clearVerificationPhotos, become({ userVerificationPhotos: noPhotos }))
    .addCase(setEmailForUserDeletion, storeIn('emailForUserDeletion'))
    .addCase(setEarlySubscriptionFinishInProgress, become({ isEarlySubscriptionFinishInProgress: true }))
    .addCase(clearEarlySubscriptionFinishInProgress, become({ isEarlySubscriptionFinishInProgress: false }))
    .addCase(getPromotions.fulfilled, (state, { payload }) => {
      state.promotions = Array.isArray(payload) ? payload : [];
      state.promotionNewYearGame =
        state.promotions.find(({ promo }) => promo === PROMOTIONS.NEW_YEAR_GAME) ?? null;
    })
    .addCase(getUserIsWinNewYearGame.fulfilled, storeIn('isWinGame'));

  for (const photo of Object.keys(photoActions) as (keyof VerificationPhotos)[]) {
    const [setPhoto, clearPhoto] = photoActions[photo];
    builder
      .addCase(setPhoto, (state, { payload }) => {
        state.userVerificationPhotos[photo] = payload;
      })
      .addCase(clearPhoto, (state) => {
        state.userVerificationPhotos[photo] = null;
      });
  }
});

export const selectProfilePhoneNumber = (state: RootState) => state.profile.origin.number || null;
export const selectUserCity = (state: RootState) => state.profile.userCity;
export const selectUserTimezone = (state: RootState) => state.profile.userTimezone;
