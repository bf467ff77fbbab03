/** A country with its cities, as the backend lists them. */
export type Region = { name: string; cities: RegionCity[] };

export type RegionCity = {
  /** Also the locale key of the city's name. */
  name: string;
  /** Hours from UTC. */
  timeZone: number;
  /** Longitude comes first. */
  loc: { coordinates: [longitude: number, latitude: number] };
};

/** City centres that are known before the backend has answered. */
export const REGIONS = {
  moscow: { latitude: 55.755814, longitude: 37.617635 },
  st_petersburg: { latitude: 59.938951, longitude: 30.315635 },
  kazan: { latitude: 55.796289, longitude: 49.108795 },
  rostov_on_don: { latitude: 47.222078, longitude: 39.720349 },
  nizhny_novgorod: { latitude: 56.326797, longitude: 44.006516 },
  krasnodar: { latitude: 45.03547, longitude: 38.975313 },
  sochi: { latitude: 43.585525, longitude: 39.723062 },
  simferopol: { latitude: 44.948237, longitude: 34.100318 },
  samara: { latitude: 53.195538, longitude: 50.101783 },
  novo_sibirsk: { latitude: 55.030199, longitude: 82.92043 },
  kaliningrad: { latitude: 54.710454, longitude: 20.512733 },
  ekaterinburg: { latitude: 56.838011, longitude: 60.597465 },
  ufa: { latitude: 54.735147, longitude: 55.958727 },
  voronezh: { latitude: 51.661535, longitude: 39.200287 },
  chelyabinsk: { latitude: 55.15402, longitude: 61.42915 },
  krasnoyarsk: { latitude: 56.01839, longitude: 92.86717 },
  perm: { latitude: 58.01046, longitude: 56.25017 },
  barnaul: { latitude: 53.347996, longitude: 83.779836 },
};

/**
 * Where maps look when they know nothing better. The fields change when the customer's city becomes
 * known, so read them when you need them.
 */
export const USER_DEFAULT_REGION = { ...REGIONS.moscow };
