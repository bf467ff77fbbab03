import type { FUEL_TYPES } from '@/base/cars';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import type { DrivingStatus } from '@/base/rents';
import type { ValueOf } from '@/base/ValueOf';

import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { isGoodAnswer } from './isGoodAnswer';
import { toList, withNumbers, withTexts, withZeros } from './normalise';
import type { PromotionBenefit } from './promotions';
import type { VehicleId } from './VehicleId';

/** A place as the server writes it: longitude comes first. */
export type GeoPoint = { coordinates: [longitude: number, latitude: number] };

type Period<Time> = { date_start: Time; date_end: Time };

/** A rent that runs or is booked, own or as an additional driver. */
export type ActiveDriving = Period<InstantText> & {
  vehicle_id: number;
  session_id: string;
  /** The first status counts. */
  status_session: DrivingStatus[];
  /** A `TARIFFS_IDS` value. */
  type_order: string;
  date_created?: InstantText;
  license: string;
  model?: { enum: string };
  /** The car's telematics unit. */
  sim_id?: string;
  isAdditionalDriver?: boolean;
};

export type SessionVehicle = {
  /** The id that every call takes as `vehicle_id`. */
  last_id: number;
  model: string;
  license: string;
  vin?: string;
  /** The car's telematics unit; without it there is no digital key. */
  sim_id?: string;
  image?: string;
};

export type SessionDealer = {
  /** A name and a locale key. */
  rus_name?: string;
  address?: string;
  address_en?: string;
  /** The city's key. */
  city?: string;
  loc?: GeoPoint;
  /** When a car can be picked up. */
  workday?: { start: string; end: string };
};

/** One rent in full. */
export type Driving = {
  /** The id of the rent. */
  _id: string;
  status_session: DrivingStatus;
  /** A `TARIFFS_IDS` value. */
  type_order: string;
  /** "session_not_found" when the car has no running rent; then little else is there. */
  message?: string;
  /** The server's clock in Unix seconds. */
  now?: number;
  isAdditionalDriver?: boolean;
  /** An additional driver has asked to leave the rent. */
  isRemovingFromSession?: boolean;
  all_dates?: Period<ClockTime>;
  payed_dates?: Period<ClockTime>;
  /** Kilometres. */
  mileage?: { available: number; real: number; payed: number };
  fuel?: { pct: number; type?: ValueOf<typeof FUEL_TYPES>; tank_side?: 'left' | 'right' };
  device?: { mileage?: number; loc?: GeoPoint };
  benefits?: PromotionBenefit[];
  vehicle?: SessionVehicle;
  dealer?: SessionDealer;
};

/** A booked rent whose car has not been picked up. */
export type WaitingInfo = {
  dealer?: SessionDealer;
  vehicle?: SessionVehicle;
  session?: Period<ClockTime> & {
    type_order: string;
    status_session: DrivingStatus;
    price?: number;
    /** Months. */
    duration?: number;
    preorder?: boolean;
  };
  /** Absent when the car waits at the dealership. */
  delivery?: { address: string; point?: GeoPoint };
  device?: { loc?: GeoPoint };
};

const withVehicleIds = <Given>(answer: Given) =>
  withTexts('sim_id')(withNumbers('vehicle_id', 'last_id')(answer));

export async function getActiveDrivings() {
  const rents = withVehicleIds(await fetchApiList<ActiveDriving>({ method: 'driving/getActiveDrivings' }));
  if (!isGoodAnswer(rents)) return rents;
  return rents.map((rent) => ({ ...rent, status_session: toList<DrivingStatus>(rent.status_session) }));
}

/** The own rents that may join the New Year game. */
export const getActiveDrivingsNewYear = () =>
  fetchApiList<ActiveDriving>({ method: 'driving/getActiveNewYear' }).then(withVehicleIds);

export const getDriving = (vehicle_id: VehicleId) =>
  fetchApi<Driving>({ method: 'driving/getDriving', vehicle_id: vehicle_id || 0 })
    .then(withVehicleIds)
    .then(withNumbers('now', 'mileage', 'available', 'real', 'payed', 'pct', 'count'));

export const getWaiting = (vehicle_id: VehicleId) =>
  fetchApi<WaitingInfo>({ method: 'driving/getWaiting', vehicle_id })
    .then(withVehicleIds)
    .then(withNumbers('price', 'duration'));

/** What a cancellation would cost. */
export const getCancelFine = (vehicle_id: VehicleId) =>
  fetchApi<{ fine?: number }>({ method: 'driving/cancelInfo', vehicle_id }).then(withNumbers('fine'));

export type CancelResult = {
  _id_session: string;
  /** Locale keys. "other_reason" takes a free text. */
  reasons?: string[];
  /** It comes back whole: the fine is paid by itself. */
  price?: number;
  fine?: number;
};

export const cancelSubscribe = (vehicle_id: VehicleId) =>
  sendApi<CancelResult>({ method: 'driving/cancel', vehicle_id }).then(withNumbers('price', 'fine'));

export const cancelMessage = (session_id: string, reason: string, description: string) =>
  sendApi({ method: 'driving/cancelMessage', session_id, reason, description });

/** The rent has started when `session` is there. */
export const startSession = (vehicle_id: VehicleId) =>
  sendApi<{ session?: unknown }>({ method: 'driving/startSession', vehicle_id });

/** "2026-03-10" for a monthly rent, "2026-03-10 12:00" for a daily one. */
export const moveStart = (vehicle_id: VehicleId, date_start: ClockTime) =>
  sendApi({ method: 'driving/moveStart', vehicle_id, date_start });

/** `doors` "OPEN": the car was reached and unlocked. */
export type VehicleCheck = { session?: { device_data?: { checking?: { doors?: string } } } };

export const checkVehicle = (vehicle_id: VehicleId) =>
  sendApi<VehicleCheck>({ method: 'driving/checkVehicle', vehicle_id });

type Borders = { min: number; max: number };

/** On which days a rent can start. Borders count days from today. */
export type CalendarRestrictions = {
  /** The car can be brought home. */
  delivery?: boolean;
  /** Days like "2026-03-10". */
  restrictedFreedomDates?: ClockTime[];
  restrictedVozoderedDates?: ClockTime[];
  restrictedCountryDates?: ClockTime[];
  permittedCountryStartDates?: number;
  freedomBorders?: Borders & { maxYearPromoDays?: number; minPreorder?: number; maxPreorder?: number };
  vavovaBorders?: Borders;
  vozoderedBorders?: Borders;
};

export const getCalendarRestrictions = (city?: string) =>
  fetchApi<CalendarRestrictions>({ method: 'driving/getRestrictions', city })
    .then(withNumbers('permittedCountryStartDates', 'max', 'maxYearPromoDays', 'minPreorder', 'maxPreorder'))
    .then(withZeros('min'));
