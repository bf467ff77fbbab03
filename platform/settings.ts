type Rule = { pattern: RegExp; name: string };
type Choice = [given: string | undefined, rule: Rule, byDefault: string];

const root: Rule = { pattern: /^https?:\/\/\S+\/$/, name: 'a web address that ends with "/"' };
const address: Rule = { pattern: /^(https?|wss?):\/\/\S+$/, name: 'an address' };
const email: Rule = { pattern: /^\S+@\S+\.\S+$/, name: 'an e-mail address' };
const phoneNumber: Rule = { pattern: /^\D*(\d\D*){11}$/, name: 'a phone number of 11 digits' };
const digits: Rule = { pattern: /^\d+$/, name: 'a number' };
const packageName: Rule = { pattern: /^\w+(\.\w+)+$/, name: 'a package name' };
const key: Rule = { pattern: /^[\w-]+$/, name: 'a key of letters, digits, "_" and "-"' };
const uuid: Rule = { pattern: /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i, name: 'a UUID' };
const sixCodes: Rule = { pattern: /^\w+(,\w+){5}$/, name: 'six codes with commas between them' };

/** What is wrong with the given values. A build says it and ends. */
export const settingFaults: string[] = [];

function choose<Name extends string>(choices: Record<Name, Choice>) {
  const chosen = {} as Record<Name, string>;
  for (const name in choices) {
    const [given, rule, byDefault] = choices[name];
    if (given && !rule.pattern.test(given)) settingFaults.push(`EXPO_PUBLIC_${name} is not ${rule.name}.`);
    chosen[name] = given || byDefault;
  }
  return chosen;
}

// The stand-in backend also serves the browser's page. The Android emulator sees its host as 10.0.2.2.
const standIns: Record<string, string> = {
  web: `${globalThis.location?.origin}/`,
  android: 'http://10.0.2.2:3000/',
  ios: 'http://localhost:3000/',
};
const standIn = standIns[process.env.EXPO_OS ?? 'ios'];

const { API_URL } = choose({ API_URL: [process.env.EXPO_PUBLIC_API_URL, root, standIn] });

/**
 * What a build may choose, each value by the variable EXPO_PUBLIC_ and its name. The bundler puts the
 * values in place of `process.env.EXPO_PUBLIC_…`, so every variable has to be written out.
 */
export const settings = {
  /** The backend that this build talks to. */
  API_URL,
  ...choose({
    // The service's three backends, by which a build knows whether it is the one for customers.
    BASE_URL: [process.env.EXPO_PUBLIC_BASE_URL, root, 'https://api.velmora.example/'],
    STAGE_URL: [process.env.EXPO_PUBLIC_STAGE_URL, root, 'https://api-stage.velmora.example/'],
    DEV_URL: [process.env.EXPO_PUBLIC_DEV_URL, root, 'https://api-dev.velmora.example/'],
    SOCKET_URL: [process.env.EXPO_PUBLIC_SOCKET_URL, address, 'wss://api.velmora.example/'],

    // The tiles of the browser's map, and the service that finds addresses and ways.
    MAP_TILES_URL: [process.env.EXPO_PUBLIC_MAP_TILES_URL, root, `${API_URL}tiles/`],
    MAPS_URL: [
      process.env.EXPO_PUBLIC_MAPS_URL,
      root,
      API_URL === standIn ? standIn : 'https://maps.googleapis.com/',
    ],
    // Without a key the phones' maps would end the application. With this one they are empty.
    GOOGLE_API: [process.env.EXPO_PUBLIC_GOOGLE_API, key, `A${'0'.repeat(38)}`],
    APPMETRIKA_APIKEY: [
      process.env.EXPO_PUBLIC_APPMETRIKA_APIKEY,
      uuid,
      '00000000-0000-0000-0000-000000000000',
    ],

    // Legal documents, contracts and rules lie under the first address, the UI kit's pictures under the second.
    DOCUMENTS_URL: [process.env.EXPO_PUBLIC_DOCUMENTS_URL, root, `${API_URL}documents/`],
    KIT_IMAGES_URL: [process.env.EXPO_PUBLIC_KIT_IMAGES_URL, address, `${API_URL}customer/public`],

    // What customers see, call and visit.
    CARVESTA_PHONE_NUMBER: [process.env.EXPO_PUBLIC_CARVESTA_PHONE_NUMBER, phoneNumber, '8 800 000-00-00'],
    CARVESTA_EMAIL: [process.env.EXPO_PUBLIC_CARVESTA_EMAIL, email, 'support@velmora.example'],
    INFO_CARVESTA_EMAIL: [process.env.EXPO_PUBLIC_INFO_CARVESTA_EMAIL, email, 'info@velmora.example'],
    CARVESTA_WEB_SITE: [
      process.env.EXPO_PUBLIC_CARVESTA_WEB_SITE,
      address,
      'https://carvesta.velmora.example',
    ],
    MAKER_WEB_SITE: [process.env.EXPO_PUBLIC_MAKER_WEB_SITE, address, 'https://velmora.example'],
    INSURER_APP_WEB_SITE: [
      process.env.EXPO_PUBLIC_INSURER_APP_WEB_SITE,
      address,
      'https://insurer.velmora.example/app',
    ],
    TOLL_ROAD_WEB_SITE: [
      process.env.EXPO_PUBLIC_TOLL_ROAD_WEB_SITE,
      address,
      'https://toll-road.velmora.example/debts',
    ],
    GAME_PARTNER_WEB_SITE: [
      process.env.EXPO_PUBLIC_GAME_PARTNER_WEB_SITE,
      address,
      'https://game.velmora.example',
    ],

    // The maker's applications in the two stores.
    APP_STORE_ID: [process.env.EXPO_PUBLIC_APP_STORE_ID, digits, '1000000001'],
    GOOGLE_PLAY_ID: [process.env.EXPO_PUBLIC_GOOGLE_PLAY_ID, packageName, 'example.velmora.carvesta'],
    SOLVANE_APP_STORE_ID: [process.env.EXPO_PUBLIC_SOLVANE_APP_STORE_ID, digits, '1000000002'],
    SOLVANE_GOOGLE_PLAY_ID: [
      process.env.EXPO_PUBLIC_SOLVANE_GOOGLE_PLAY_ID,
      packageName,
      'example.velmora.solvane',
    ],
    ZENTRIK_APP_STORE_ID: [process.env.EXPO_PUBLIC_ZENTRIK_APP_STORE_ID, digits, '1000000003'],
    ZENTRIK_GOOGLE_PLAY_ID: [
      process.env.EXPO_PUBLIC_ZENTRIK_GOOGLE_PLAY_ID,
      packageName,
      'example.velmora.zentrik',
    ],
    TIV_APP_STORE_ID: [process.env.EXPO_PUBLIC_TIV_APP_STORE_ID, digits, '1000000004'],
    TIV_GOOGLE_PLAY_ID: [process.env.EXPO_PUBLIC_TIV_GOOGLE_PLAY_ID, packageName, 'example.velmora.tiv'],
    UNARO_APP_STORE_ID: [process.env.EXPO_PUBLIC_UNARO_APP_STORE_ID, digits, '1000000005'],
    UNARO_GOOGLE_PLAY_ID: [
      process.env.EXPO_PUBLIC_UNARO_GOOGLE_PLAY_ID,
      packageName,
      'example.velmora.unaro',
    ],

    /** The dealerships that bring cars to an address; the last two are one dealer's two sites. */
    DELIVERY_DEALERS: [
      process.env.EXPO_PUBLIC_DELIVERY_DEALERS,
      sixCodes,
      'DELIVERY_1,DELIVERY_2,DELIVERY_3,DELIVERY_4,DELIVERY_5_NORTH,DELIVERY_5_SOUTH',
    ],
  }),
};
