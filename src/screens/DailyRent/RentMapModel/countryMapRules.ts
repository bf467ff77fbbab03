import type { CountryDealership, CountryModel } from '@/api/dealerships';
import { getDistanceFromLatLonInKm } from '@/base/maps';
import type { Coordinates } from '@platform/position.types';

/** A dealership as the map takes it. */
export type CountryDealershipOnMap = Omit<CountryDealership, 'loc'> & { location: Coordinates };

/** Metres from the customer within which a dealership is near. */
const NEAR = 10_000;
/** Metres from the centre within which somebody is in the city. */
const CITY = 40_000;

// `getDistanceFromLatLonInKm` counts with the mean radius of the earth, these distances with that of the equator.
const METRES_PER_KM = (1000 * 6378.137) / 6371;

export function getDistanceBetween(from: Coordinates, to: Coordinates, round = false): number {
  const { latitude, longitude } = from;
  const distance = METRES_PER_KM * getDistanceFromLatLonInKm(latitude, longitude, to.latitude, to.longitude);
  return round ? Math.round(distance) : distance;
}

export const isInCity = (place: Coordinates, centre: Coordinates) =>
  getDistanceBetween(place, centre, true) <= CITY;

const filterMarkersByDistanceBetweenLocation = <Point extends Coordinates>(
  points: Point[],
  centre: Coordinates,
  max = 0,
) => points.filter((point) => getDistanceBetween(point, centre, true) <= max);

/** Those that have a free car of the model. They may write its name in other letters. */
export const filterDealershipsByCar = <Dealership extends Pick<CountryDealership, 'model_count'>>(
  dealerships: Dealership[],
  model: string,
) =>
  dealerships.filter(({ model_count = {} }) =>
    Object.entries(model_count).some(
      ([name, count]) => name.toLowerCase() === model.toLowerCase() && Number(count) > 0,
    ),
  );

/** Those that have a free car of any model. */
export const sortDealerships = (dealerships: CountryDealership[]) =>
  dealerships.filter(({ model_count = {} }) => Object.values(model_count).some((count) => Number(count) > 0));

/** The models that are free, the cheapest first. */
export const sortModels = (models: CountryModel[]) =>
  models.filter(({ count }) => Number(count) > 0).sort((one, other) => one.daily_price - other.daily_price);

/** One whose place is unknown can't be shown. */
export const transformDealershipsLocation = (dealerships: CountryDealership[]): CountryDealershipOnMap[] =>
  dealerships.flatMap(({ loc, ...dealership }) => {
    if (!loc) return [];
    const [longitude, latitude] = loc.coordinates;
    return [{ ...dealership, location: { latitude, longitude } }];
  });

const transformToArrayLatLng = (items: { location: Coordinates }[]): Coordinates[] =>
  items.map(({ location: { latitude, longitude } }) => ({ latitude, longitude }));

export const getItemFromId = <Item extends { _id: string }>(list: Item[], id: string | null) =>
  list.find(({ _id }) => _id === id);

/** What the map shows at first: the dealerships near the customer, if there are any, else all of them. */
export function getPlacesInSight(
  dealerships: { location: Coordinates }[],
  cityCentre: Coordinates,
  customer?: Coordinates,
): Coordinates[] {
  const places = transformToArrayLatLng(dealerships);
  // A single place needs another one beside it: nobody knows a city by one street.
  if (places.length === 1) return [customer ?? cityCentre, ...places];
  const near = customer ? filterMarkersByDistanceBetweenLocation(places, customer, NEAR) : [];
  return customer && near.length > 0 ? [customer, ...near] : places;
}
