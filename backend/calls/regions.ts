import { cities } from '../world/cities.ts';
import type { Calls } from './Call.ts';

/** The versions of the texts that the application brings along. */
const textVersions = { en: 115, ru: 133 };

export const regionCalls: Calls = {
  'locale/getRegions': () => ({
    ref: [
      {
        name: 'russia',
        cities: cities.map(({ name, timeZone, coordinates }) => ({ name, timeZone, loc: { coordinates } })),
      },
    ],
  }),

  // Every call names the city itself.
  'locale/setUsrRegion': () => ({ success: true }),

  'locale/versions': () => textVersions,

  // Asked for only when a newer version is announced, which the control address can do.
  'locale/locales': () => [],
};
