/*
 * Finds the application's page and its newest version in the phone's store: the App Store on iOS,
 * Google Play otherwise.
 */
import { Platform } from 'react-native';

import { device } from './device';
import { settings } from './settings';
import type { StoreVersion } from './storeVersion.types';
import { timeLimit } from './timeLimit';

const appStorePage = `https://apps.apple.com/app/id${settings.APP_STORE_ID}`;
const appStoreRecord = `https://itunes.apple.com/lookup?id=${settings.APP_STORE_ID}&country=ru`;
const googlePlayPage = `https://play.google.com/store/apps/details?id=${device.packageName}`;

async function getAppStoreVersion() {
  const { results } = await (await fetch(appStoreRecord, { signal: timeLimit() })).json();
  // An application that this store does not know gives an empty list; reading its first entry
  // throws, which rejects `getLatest`.
  return results[0].version as string;
}

// Google Play has no address for this; its page carries the version as [[["4.32.0"]].
async function getGooglePlayVersion() {
  const page = await (await fetch(googlePlayPage, { signal: timeLimit() })).text();
  // The first match counts, and it needs at least one dot: "4.32.0" is taken, a lone "4" is not.
  const version = page.match(/\[\[\["(\d+(?:\.\d+)+)"\]\]/)?.[1];
  if (!version) throw new Error('The page of the store names no version.');
  return version;
}

export const storeVersion: StoreVersion = {
  getPage: () => (Platform.OS === 'ios' ? appStorePage : googlePlayPage),
  getLatest: () => (Platform.OS === 'ios' ? getAppStoreVersion() : getGooglePlayVersion()),
};
