import type { ClockTime } from '@/base/days';
import { PROJECT_ID } from '@packages/request';

import { fetchApi, orderOnce, sendApi } from './fetchApi';
import { withLists, withNulls, withNumbers, withZeros } from './normalise';
import type { VehicleId } from './VehicleId';

/** Extras of a rent that the application knows by name. */
export const OPTIONS = {
  USB_CHARGERS: 'USB_CHARGERS',
  CAR_TINTED: 'CAR_TINTED',
  OIL_PAN_PROTECTION: 'OIL_PAN_PROTECTION',
  DRIVER_SET: 'DRIVER_SET',
  CLEANING_BRUSH: 'CLEANING_BRUSH',
  BABY_SEAT: 'BABY_SEAT',
} as const;

export type RentOption = {
  _id: string;
  last_id?: number;
  /** In small letters it is the locale key of the title. */
  name: string;
  /** In roubles; 0 is free. */
  cost: number;
  includedAtTheRate?: boolean;
  /** Above 1 the option is chosen by a counter. */
  max_count?: number;
  enable?: boolean;
};

/** The car that will be booked in a daily rent. */
export type CountryOptionScreen = {
  vehicle: { last_id: number };
  options: RentOption[];
  /** A path under `public`, not under the image host. */
  image?: string;
  daily_price?: number;
  /** Kilometres a day. */
  limit_mileage?: number;
};

/** The car that will be booked by the month. */
export type OptionScreen = {
  vehicle: { last_id: number };
  /** Months. */
  duration?: number;
  options: RentOption[];
  image?: string;
  month_price?: number;
  available_mileage?: number;
  dealership?: { enum: string; address?: string };
};

const withCosts = withNumbers(
  'last_id',
  'max_count',
  'daily_price',
  'limit_mileage',
  'duration',
  'month_price',
  'available_mileage',
);
const withOptions = <Given>(answer: Given) => withLists('options')(withZeros('cost')(withCosts(answer)));

export const getCountryRentOptions = (model: string, dealer: string, start_date: number, end_date: number) =>
  fetchApi<CountryOptionScreen>({
    method: 'country/getOptionScreen',
    model,
    dealer,
    start_date,
    end_date,
  }).then(withOptions);

export const getFreedomOptions = (
  type: string,
  model: string | undefined,
  engine: string | undefined,
  color: string | undefined,
  transport_park: string | undefined,
  tariffId: string,
) =>
  fetchApi<OptionScreen>({
    method: 'freedom/getOptionScreen',
    type,
    model,
    engine,
    color,
    transport_park,
    product: tariffId.toUpperCase(),
  }).then(withOptions);

/** The same for a company, whose cars go by model name, trim code and colour code. */
export const getOrgOptions = (
  type: string,
  model: string | undefined,
  engine: string | undefined,
  color: string | undefined,
  transport_park: string | undefined,
) =>
  fetchApi<OptionScreen>({
    method: 'freedom/getOptionScreen',
    type,
    model,
    engine,
    color,
    transport_park,
    product: 'freedom',
    user_type: 'organization',
  }).then(withOptions);

/** `success` alone tells whether there is an order. */
export type OrderCreateResult = { success?: boolean; order_id?: string | number };

const createMonthlyRent =
  (method: string) =>
  (
    /** Unix seconds of the start day's midnight in the customer's city. */
    start_data: number | string,
    type: string,
    model: string | undefined,
    engine: string | undefined,
    color: string | undefined,
    transport_park: string | undefined,
    options: Pick<RentOption, 'name'>[],
    lat: number | null,
    lon: number | null,
    address: string | null,
    yearBenefit?: string,
  ) =>
    orderOnce<OrderCreateResult>({
      method,
      start_data,
      type,
      model,
      engine,
      color,
      transport_park,
      options: options.map(({ name }) => name),
      lat,
      lon,
      address,
      yearBenefit,
    });

export const createFreedomRent = createMonthlyRent('order/create');
export const createVozoDeredRent = createMonthlyRent('order/createVozodered');

export const createCountryRent = (
  vehicle_id: VehicleId | null,
  start_date: number,
  end_date: number,
  options: Pick<RentOption, 'name'>[],
  lat: number | null,
  lon: number | null,
  address: string | null,
) =>
  orderOnce<OrderCreateResult>({
    method: 'order/createCountry',
    vehicle_id,
    start_date,
    end_date,
    options: options.map(({ name }) => name),
    lat,
    lon,
    address,
  });

export type OrgSessionRequest = {
  /** "2026-03-10" */
  date_start: ClockTime;
  model?: string;
  engine?: string;
  color?: string;
  transport_park?: string;
  /** Whole records here, one for each unit. */
  options: RentOption[];
};

/** A company's rent needs no payment. A `message` "session_already_exists" means that there is one. */
export const createOrgSession = (request: OrgSessionRequest) =>
  sendApi<{ message?: string }>({
    method: 'organization1/createSession',
    ...request,
    options: withNulls(request.options),
  });

export const acceptLeaseContract = (order_id: string | number) =>
  sendApi({ method: 'client/acceptLeaseContract', order_id });

/** `result` true: the customer may begin another rent. */
export const checkCreation = (projectId: string = PROJECT_ID.VELMORA_CARVESTA) =>
  fetchApi<{ result?: boolean }>({ method: 'reservationSession/checkCreation', projectId });

/** `result` "error": the car is still held. */
export const cancelPriorityOrderBeforePay = (vehicle_id: VehicleId) =>
  sendApi<{ result?: string }>({ method: 'vehicle/delPrebooked', vehicle_id });
