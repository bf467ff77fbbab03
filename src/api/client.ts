import type { LOGIN_TYPES } from '@/base/accounts';
import type { BilingualText } from '@/base/BilingualText';
import type { InstantText } from '@/base/phoneTime';
import { deviceLanguageCode } from '@packages/localisation';

import type { BoundCard } from './cards';
import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { sendApiUnauthorized } from './fetchApiUnauthorized';
import { withNumbers } from './normalise';

/** A car that is held for the customer until it is paid. */
export type PreBookedVehicle = {
  _id?: string;
  vehicleId?: number;
  model?: string;
  license?: string;
  preBooked?: {
    model?: string;
    engine?: string;
    color?: string;
    price_type?: string;
    /** `enum` of the dealership. */
    transport_park?: string;
    /** Unix seconds, to be shifted by `dealerTimezone` hours. */
    date_start?: number;
    /** The last day to pay. */
    until?: InstantText;
    dealerTimezone?: number;
  };
};

export type UserProfile = {
  /** A `CARVESTA_USER_STATUSES` value. */
  status: number;
  /** "org" for a legal entity, anything else is a person. */
  type?: (typeof LOGIN_TYPES)['ORG'] | 'person';
  /** `status` is an `ORG_STATUSES` value. */
  org?: { status?: number };
  last_id: number;
  email?: string;
  /** The phone number, digits only. */
  number?: number;
  ucsinfo?: BoundCard[];
  isDeleted?: boolean;
  messages?: { total: number; read: number; unread: number };
  /** Paths of the uploaded photos under the image host. */
  passport?: { photo?: string[] };
  dlicense?: { photo?: string[] };
  preBookedVehicle?: PreBookedVehicle;
  preBookedSuccess?: boolean;
  /** The next lease contract is asked for in its gift form. */
  yearGift?: boolean;
};

export const getUserProfile = () =>
  fetchApi<UserProfile>({ method: 'client/profile' }).then(
    withNumbers('status', 'last_id', 'number', 'vehicleId', 'date_start', 'dealerTimezone', 'unread'),
  );

/**
 * Tells the backend where to send push messages. A blocked customer is refused here. The one change that may come
 * late: a phone that starts without a network must not stay without messages.
 */
export const sendFcmToken = (token: string, fcmToken?: string | null) =>
  fetchApi({ token, method: 'client/deviceToken', fcmToken, lang: deviceLanguageCode.current });

export const setProfileType = (type: 'person' | 'org') => sendApi({ method: 'client/setType', type });

export const changeEmail = (email: string) => sendApi({ method: 'client/changeEmail', email });

export const setUserRegion = (country: string, city: string) =>
  sendApi<{ success: boolean }>({ method: 'locale/setUsrRegion', country, city });

/** Asks for a message once a car of this model is free. */
export const setNotificationForUser = (
  modelId: number,
  product: string | null,
  color: string | null,
  transportPark: string | null,
) => sendApi({ method: 'client/notifyWhenVehicleAllow', modelId, product, color, transportPark });

/** A news item of the sheet over the home page. */
export type PopupNotification = {
  _id: string;
  title?: string | BilingualText;
  mainText?: string | BilingualText;
  additionalText?: string | BilingualText;
  /** A path under `public`, not under the image host. */
  image?: string;
  startDate?: InstantText;
  /** Absent: it never expires. */
  endDate?: InstantText;
};

export const getPopupNotifications = () =>
  fetchApiList<PopupNotification>({ method: 'client/popupNotifications' });

/** A seen news item does not come again. */
export const deletePopup = (popupId: string) => sendApi({ method: 'client/deletePopup', _popupId: popupId });

/** A text in each language, or nothing. */
export type ActiveUserNotification = Record<'ru' | 'en', { title: string; body: string }>;

export const getActiveNotifications = () =>
  fetchApi<ActiveUserNotification>({ method: 'nest-carvesta/users/getActiveNotifications' });

/** @public No screen asks for these; what they answer is the server's matter. */
export const getGroupState = () => fetchApi({ method: 'client/checkCatalogAccess' }),
  getInquireResult = () => fetchApi({ method: 'client/getInquirerResults' }),
  postInquireResult = (results: unknown) => sendApi({ method: 'client/postInquirerResults', results }),
  showHolidayPromo = () => fetchApi({ method: 'client/showHolidayPromo' }),
  getCodeByPhone = (number: number) => sendApiUnauthorized({ method: 'client/numCheck', number });
