import type { ClockTime } from '@/base/days';
import type { END_SESSION_TYPES } from '@/base/rents';

import type { GeoPoint } from './driving';
import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';
import type { VehicleId } from './VehicleId';

type MileageDebt = { price: number; details?: { over_limit: number; price: number } };

/** What a daily rent comes to. A part without a debt may have a refund. */
export type DailyBill = {
  session_id: string;
  date_start: ClockTime;
  date_end: ClockTime;
  total_price: number;
  total_refund?: number;
  /** The service has ended the rent. */
  forced?: boolean;
  payed?: { mileage: number };
  mileage?: { start: number; end: number; debt: number; refund?: number };
  gasoline?: { start: number; end: number; debt: number; refund?: number };
  days?: { end_payed: ClockTime; end: ClockTime; debt: number; refund?: number };
};

/** What a monthly rent comes to when it ends now. */
export type MonthlyBill = {
  session_id: string;
  total: number;
  refund?: number;
  date_start: ClockTime;
  date_end: ClockTime;
  payedTotal?: number;
  /** Months that were paid, and those that will count. */
  payedTariff?: { duration: number };
  newTariff?: { duration: number };
  payedItems?: {
    sdt: string;
    date_start: ClockTime;
    date_end: ClockTime;
    price?: number;
    finePrice?: number;
  }[];
  debt_cancel?: { price: number };
  debt_mileage?: MileageDebt;
};

/** A monthly rent has the first three fields, a daily one the rest. */
export type CompletionInfo = Partial<DailyBill> & {
  /** The rent may end as planned. */
  normal?: boolean;
  untimely?: MonthlyBill;
  earlyTerminationPreliminaryPrice?: number;
};

const withSums = withNumbers(
  'price',
  'total',
  'refund',
  'payedTotal',
  'total_price',
  'total_refund',
  'earlyTerminationPreliminaryPrice',
  'debt',
  'over_limit',
  'finePrice',
  'vehicle_price',
  'fine',
  'duration',
);

export const getCompletionInfo = (vehicle_id: VehicleId) =>
  fetchApi<CompletionInfo>({ method: 'completion/completionInfo', vehicle_id }).then(withSums);

/** The rent has ended when `session_id` is there. */
export const endSession = (vehicle_id: VehicleId) =>
  sendApi<{ session_id?: string }>({ method: 'completion/endSession', vehicle_id });

/** A bill that a rent has left behind. `type` decides which screen shows it. */
export type EndSessionDebt = Partial<DailyBill> & {
  type: keyof typeof END_SESSION_TYPES;
  session_id: string;
  /** `price` of a monthly rent; for a cancelled one, `vehicle_price` comes back and `fine` is due. */
  debt_cancel?: { price?: number; vehicle_price?: number; fine?: number };
  debt_mileage?: MileageDebt;
  /** Of a monthly rent; a daily one has `total_refund`. */
  refund?: number;
};

/** Only the first bill counts; none means that nothing is owed. */
export const endSessionDebt = () =>
  fetchApiList<EndSessionDebt>({ method: 'completion/getEndSessionDebt' }).then(withSums);

export type FinishLocation = {
  dealership?: { address?: string; rus_name?: string; loc?: GeoPoint };
  /** How far the car stands from there. */
  distance?: number;
};

export const getLocation = (vehicle_id: VehicleId) =>
  fetchApi<FinishLocation>({ method: 'completion/getLocation', vehicle_id }).then(withNumbers('distance'));

export type Review = {
  sessionID: string | null;
  /** Marks from 1 to 5. */
  price: number;
  service: number;
  help_and_support: number;
  dealership_service: number;
  review: string;
  vehicleID: number | null;
};

export const submitReview = ({ sessionID, review, vehicleID, ...ratings }: Review) =>
  sendApi({
    method: 'completion/submitReview',
    session_id: sessionID,
    ratings,
    text: review,
    vehicle_id: vehicleID,
  });
