import type { GeoPoint } from './driving';
import { fetchApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { isGoodAnswer } from './isGoodAnswer';
import { withLists, withNumbers } from './normalise';

/** A dealership that can hand over the asked car. */
export type FreedomDealership = {
  last_id: number;
  /** Sent as `transport_park`; the locale key of the name when there is no `rus_name`. */
  enum: string;
  rus_name?: string;
  address?: string;
  address_en?: string;
  loc?: GeoPoint;
  /** Cars of the asked kind, free ones and those to be pre-ordered. */
  details?: { vehicles_count: number; vehicles_count_preorder: number };
};

export type DealershipSearch = {
  model: string | null | undefined;
  engine: string | null | undefined;
  color: string | null | undefined;
  /** A tariff id or the kind of a plan. */
  fleet: string | null | undefined;
  lon?: number;
  lat?: number;
  priorityBooking?: true;
};

export const getParksFreedom = (search: DealershipSearch) =>
  fetchApiList<FreedomDealership>({ method: 'freedom/getDealership', ...search }).then(
    withNumbers('last_id', 'vehicles_count', 'vehicles_count_preorder'),
  );

/** @public No screen asks for it. */
export const getDealershipsList = () => fetchApiList<{ enum: string }>({ method: 'dealership/getList' });

/** A car model of the daily rent, with its price for the chosen days. */
export type CountryModel = {
  _id: string;
  enum: string;
  /** Free cars. */
  count: number;
  daily_price: number;
  result_price: number;
  result_mileage: number;
  /** Days. */
  duration: number;
  image_map?: string;
};

export type CountryDealership = {
  _id: string;
  enum: string;
  rus_name?: string;
  address?: string;
  loc?: GeoPoint;
  /** Free cars by the model's `enum`, in any letter case. */
  model_count?: Record<string, number>;
};

export type CountryModelList = { models: CountryModel[]; dealerships: CountryDealership[] };

/** What can be rented by the day between two moments, in Unix seconds. */
export async function getModelList(start_date: number, end_date: number, city?: string | null) {
  const list = await fetchApi<CountryModelList>({ method: 'country/getModels', start_date, end_date, city })
    .then(withNumbers('count', 'daily_price', 'result_price', 'result_mileage', 'duration'))
    .then(withLists('models', 'dealerships'));
  if (!isGoodAnswer(list)) return list;
  const dealerships = list.dealerships.map((dealership) => ({
    ...dealership,
    model_count: withNumbers(...Object.keys(dealership.model_count ?? {}))(dealership.model_count),
  }));
  return { ...list, dealerships };
}

/** Days of any month ("01" to "31") without a free car for the daily rent. */
export const getRentCalendar = (city?: string) =>
  fetchApiList<string>({ method: 'country/getCalendar', city });
