import type { LocaleRecord } from '@packages/localisation';

import { booking } from './booking';
import { catalog } from './catalog';
import { common } from './common';
import { dailyRent } from './dailyRent';
import { help } from './help';
import { home } from './home';
import { kyc } from './kyc';
import { other } from './other';
import { payments } from './payments';
import { profile } from './profile';
import { promotions } from './promotions';
import { rent } from './rent';
import { rentEnd } from './rentEnd';
import { shell } from './shell';
import { signIn } from './signIn';
import { tireFitting } from './tireFitting';

const texts = {
  ...booking,
  ...catalog,
  ...common,
  ...dailyRent,
  ...help,
  ...home,
  ...kyc,
  ...other,
  ...payments,
  ...profile,
  ...promotions,
  ...rent,
  ...rentEnd,
  ...shell,
  ...signIn,
  ...tireFitting,
};

declare global {
  namespace Localisation {
    // oxlint-disable-next-line typescript/consistent-type-definitions -- adds to the package's interface
    interface Texts extends Record<keyof typeof texts, string> {}
  }
}

const keys = Object.keys(texts) as (keyof typeof texts)[];

const inLanguage = (language: 'en' | 'ru') =>
  Object.fromEntries(keys.map((key) => [key, texts[key][language]]));

/** The texts that the application brings along. Whoever changes one raises the version of its language. */
export const bundleLocalesData: LocaleRecord[] = [
  { language: 'en', languageName: 'English', version: 115, data: inLanguage('en') },
  { language: 'ru', languageName: 'Русский', version: 133, data: inLanguage('ru') },
];
