import { logError } from '@packages/logger';
import { keyValueStorage } from '@platform/keyValueStorage';

import { getLanguages, readLocaleRecords } from './localeRecords';
import type { LocaleRecord } from './localeRecords';

const CACHE_KEY = 'locales';

/** The backend's texts of earlier starts; none when the cache is absent or damaged. */
export async function readCachedLocales(): Promise<LocaleRecord[]> {
  try {
    return readLocaleRecords(JSON.parse((await keyValueStorage.read(CACHE_KEY)) ?? '[]'));
  } catch {
    return [];
  }
}

/** Keeps one set of texts for each language, the newest at the end. */
export async function cacheLocales(newer: LocaleRecord[]) {
  const languages = getLanguages(newer);
  const others = (await readCachedLocales()).filter(({ language }) => !languages.includes(language));
  try {
    await keyValueStorage.write(CACHE_KEY, JSON.stringify([...others, ...newer]));
  } catch (failure) {
    logError('>>> LocalisationProvider', 'cacheLocales', failure);
  }
}
