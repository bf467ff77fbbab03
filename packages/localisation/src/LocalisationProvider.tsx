/*
 * Settles the language, loads the texts and hands both down through two contexts. After mounting,
 * the cache is read first, then the language is chosen from built-in and cached texts, and then
 * `loadLocales` fills `locales`, once from the phone and again after asking the backend. While
 * `locales` is empty, look-ups return the keys themselves and `children` receives false.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { ReactNode } from 'react';

import { getDeviceLocales } from '@platform/getDeviceLocales';

import { appLanguageCode, deviceLanguageCode } from './languageCodes';
import { LanguagesContext } from './LanguagesContext';
import { loadLocales } from './loadLocales';
import { readCachedLocales } from './localeCache';
import type { GetLocale } from './localeKeys';
import type { LocaleRecord } from './localeRecords';
import { LocalisationContext } from './LocalisationContext';
import { setDateLanguage } from './setDateLanguage';

type LocalisationProviderProps = {
  projectId: string;
  /** Shown when there are no texts in the customer's language. */
  langDefault: string;
  /** The texts that the application brings along. */
  bundleLocalesData: LocaleRecord[];
  /** The language of the last start. */
  currentUserLanguage: string | null;
  onSetLanguage?: (deviceLanguage: string, language: string) => void;
  onLocaleLoaded?: () => void;
  children: (loaded: boolean) => ReactNode;
};

/** Chooses the language at start and gives everything inside its texts. */
export function LocalisationProvider({
  projectId,
  langDefault,
  bundleLocalesData,
  currentUserLanguage,
  onSetLanguage,
  onLocaleLoaded,
  children,
}: LocalisationProviderProps) {
  const [lang, setLang] = useState(langDefault);
  const [locales, setLocales] = useState<LocaleRecord[]>([]);
  const loaded = locales.length > 0;

  function onChangeLanguage(language: string) {
    appLanguageCode.current = language;
    onSetLanguage?.(deviceLanguageCode.current ?? langDefault, language);
    setDateLanguage(language);
    setLang(language);
  }

  function setUserLanguage(available: LocaleRecord[]) {
    const deviceLanguage = getDeviceLocales()[0]?.languageCode ?? langDefault;
    // Set before `onChangeLanguage`, which passes it to `onSetLanguage`; otherwise the first
    // report would carry `langDefault` instead.
    deviceLanguageCode.current = deviceLanguage;
    // A remembered "fr" with only "ru" and "en" on the phone becomes `langDefault`. Without a
    // remembered language the phone's own is taken unchecked, and missing texts are covered by the
    // English fallback below.
    const isAvailable = available.some(({ language }) => language === currentUserLanguage);
    if (!currentUserLanguage) onChangeLanguage(deviceLanguage);
    else onChangeLanguage(isAvailable ? currentUserLanguage : langDefault);
  }

  // Reads the current props without making them dependencies, so a new `projectId` alone does not
  // load again.
  const start = useEffectEvent((cached: LocaleRecord[]) => {
    setUserLanguage([...bundleLocalesData, ...cached]);
    void loadLocales(projectId, bundleLocalesData, cached, setLocales);
  });
  // The built-in texts change only while somebody works on them.
  useEffect(() => void readCachedLocales().then(start), [bundleLocalesData]);

  const reportLoaded = useEffectEvent(() => onLocaleLoaded?.());
  // Depends on `loaded` and not on `locales`, so the backend's later set does not report a second
  // time.
  useEffect(() => {
    if (loaded) reportLoaded();
  }, [loaded]);

  const texts = findTexts(locales, lang) ?? findTexts(locales, 'en');
  // Every text of the application is drawn anew when this value changes.
  const shownTexts = useMemo(() => ({ getLocale: createLookUp(texts), lang }), [texts, lang]);

  return (
    <LanguagesContext value={{ locales, lang, onChangeLanguage }}>
      <LocalisationContext value={shownTexts}>{children(loaded)}</LocalisationContext>
    </LanguagesContext>
  );
}

const findTexts = (locales: LocaleRecord[], lang: string) =>
  locales.find(({ language }) => language === lang)?.data;

function createLookUp(texts: LocaleRecord['data'] = {}) {
  // Only own keys count: a key such as "toString" gives itself back, not the method that every
  // object inherits.
  const lookUp = (key: string) => (Object.hasOwn(texts, key) ? texts[key] : key || null);
  return lookUp as GetLocale;
}
