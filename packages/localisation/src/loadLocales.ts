/*
 * Merges built-in, cached and downloaded texts into one list with the newest record of each
 * language. The list is shown before the backend is asked, so a slow answer does not hold up the
 * first texts.
 */
import { logSystemEvent } from '@packages/logger';

import { cacheLocales } from './localeCache';
import { getServerLocale, getServerLocaleVersions } from './localeCalls';
import { completeLocale, getLanguages, getVersions, pickNewestLocales } from './localeRecords';
import type { LocaleRecord, LocaleVersions } from './localeRecords';

const TAG = '>>> LocalisationProvider';

/** Shows the newest texts that the phone has, and once more when the backend has answered. */
export async function loadLocales(
  projectId: string,
  bundled: LocaleRecord[],
  cached: LocaleRecord[],
  show: (locales: LocaleRecord[]) => void,
) {
  const complete = (record: LocaleRecord) => completeLocale(record, bundled);
  // Built once for both calls of `show`: a language without newer texts keeps the same `data`
  // object, so the provider's memoised look-up stays valid. Built-in records stand first and
  // therefore win when versions are equal.
  const kept = [...bundled, ...cached.map(complete)];
  // The customer chooses from the languages in the backend's order. Before it is known, Russian comes first.
  const languages = [...(cached.length ? getLanguages(cached) : ['ru']), ...getLanguages(bundled)];
  const shown = pickNewestLocales(languages, kept);
  show(shown);

  const serverVersions = await getServerLocaleVersions(projectId);
  logSystemEvent(TAG, 'checkNewestLocales => serverVersions', serverVersions);
  logSystemEvent(TAG, 'checkNewestLocales => storageVersions', getVersions(cached));
  logSystemEvent(TAG, 'checkNewestLocales => bundleVersions', getVersions(bundled));

  const newer = await downloadNewer(projectId, serverVersions, getVersions(shown));
  const actual = pickNewestLocales(
    [...Object.keys(serverVersions), ...languages],
    [...kept, ...newer.map(complete)],
  );
  logSystemEvent(TAG, 'actualLocaleVersions =>', getVersions(actual));
  show(actual);
  // Stored as received, without the built-in fillings, because each start completes them with its
  // own built-in texts.
  if (newer.length) await cacheLocales(newer);
}

async function downloadNewer(projectId: string, offered: LocaleVersions, shown: LocaleVersions) {
  // With "ru" 5 and "en" 3 offered against 4 and 3 shown, only "ru" is newer. A language not shown
  // counts as -1, so even its version 0 is taken.
  const isNewer = (lang: string) => offered[lang] > (shown[lang] ?? -1);
  if (!Object.keys(offered).some(isNewer)) return [];
  return (await getServerLocale(projectId)).filter(({ language }) => isNewer(language));
}
