/*
 * Merges the text families into one table per language and makes their keys known to the compiler.
 * The families are joined once, when the module loads, and the two tables leave as locale records.
 */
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

/**
 * Both the key type and the tables come from this list, so a new family must be added here. Of two
 * families with the same key, the later one wins.
 */
const families = [
  booking,
  catalog,
  common,
  dailyRent,
  help,
  home,
  kyc,
  other,
  payments,
  profile,
  promotions,
  rent,
  rentEnd,
  shell,
  signIn,
  tireFitting,
] as const;

/**
 * The condition spreads over the union and collects every family's keys; a plain `keyof` would
 * leave only the keys that all of them share.
 */
type KeyOf<Family> = Family extends unknown ? keyof Family : never;

declare global {
  namespace Localisation {
    // oxlint-disable-next-line typescript/consistent-type-definitions -- adds to the package's interface
    interface Texts extends Record<KeyOf<(typeof families)[number]>, string> {}
  }
}

// A plain loop: it runs before anything is drawn.
const en: Record<string, string> = {};
const ru: Record<string, string> = {};
for (const family of families)
  for (const [key, text] of Object.entries(family)) {
    en[key] = text.en;
    ru[key] = text.ru;
  }

/** The texts that the application brings along. */
export const bundleLocalesData: LocaleRecord[] = [
  { language: 'en', languageName: 'English', version: 115, data: en },
  { language: 'ru', languageName: 'Русский', version: 133, data: ru },
];
