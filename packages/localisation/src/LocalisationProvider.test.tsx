/*
 * Renders the localisation provider around a small page and reads the texts it shows. Texts can
 * come from three places: the built-in records, a cache in key-value storage and the backend. The
 * tests fix which one wins by version, how gaps are filled, and which language is chosen. Storage
 * is emptied before each test, so a cache exists only where a test makes one.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import XDate from 'xdate';

import { keyValueStorage } from '@platform/keyValueStorage';

import type { LocaleRecord } from './localeRecords';
import { LocalisationProvider } from './LocalisationProvider';
import { useLocale } from './useLocale';
import { useLocales } from './useLocales';

const inEnglish = (version: number, data: Record<string, unknown>) =>
  ({ language: 'en', languageName: 'English', version, data }) as LocaleRecord;
const inRussian = (version: number, data: Record<string, string>): LocaleRecord => ({
  language: 'ru',
  languageName: 'Русский',
  version,
  data,
});

/**
 * Only the English record has `rest`, which makes the filling of gaps visible: in Russian the page
 * shows the key itself.
 */
const builtIn = [
  inEnglish(115, { greeting: 'built-in', rest: 'kept' }),
  inRussian(133, { greeting: 'встроенный' }),
];

/** The backend's answer to each call; a call without one never ends. */
function answer(answers: { versions?: unknown; locales?: unknown }) {
  // An address ending in "versions" gets the version list, any other the records. A promise that
  // never settles imitates a silent backend, which differs from one that fails.
  globalThis.fetch = jest.fn(async (url) => {
    const result = answers[String(url).endsWith('versions') ? 'versions' : 'locales'];
    return result === undefined ? new Promise<Response>(() => undefined) : Response.json({ result });
  });
}

function Page() {
  const { getLocale, lang } = useLocale();
  const { locales, onChangeLanguage } = useLocales();
  return (
    <>
      <p>
        {lang}: {getLocale('greeting')}, {getLocale('rest' as string)}
      </p>
      {locales.map(({ language, languageName }) => (
        <button key={language} onClick={() => onChangeLanguage(language)}>
          {languageName}
        </button>
      ))}
    </>
  );
}

async function start({ language = 'en' as string | null, onSetLanguage = jest.fn() } = {}) {
  const onLocaleLoaded = jest.fn();
  await act(async () => {
    render(
      <LocalisationProvider
        projectId="carvesta"
        langDefault="en"
        bundleLocalesData={builtIn}
        currentUserLanguage={language}
        onSetLanguage={onSetLanguage}
        onLocaleLoaded={onLocaleLoaded}
      >
        {(loaded) => loaded && <Page />}
      </LocalisationProvider>,
    );
  });
  // Loading must be reported once, even when the backend never answers; otherwise the page would
  // not appear.
  expect(onLocaleLoaded).toHaveBeenCalledTimes(1);
}

beforeEach(async () => keyValueStorage.clear());

// The built-in English version is 115, so a cache of 116 wins and one of 115 does not; a backend
// at 117 beats 116 but not an equal 117. "kept" shows that a text missing from the newer record,
// or null in it, still comes from the built-in one.
test.each([
  ['nothing but the built-in ones while the backend is silent', {}, 'built-in, kept'],
  ['the cached ones when they are newer', { cached: 116 }, 'cached, kept'],
  ['the built-in ones when the cache is as old', { cached: 115 }, 'built-in, kept'],
  ['the newer ones of the backend', { cached: 116, server: 117 }, 'sent, kept'],
  ['the cached ones when the backend is as old', { cached: 117, server: 117 }, 'cached, kept'],
])('shows %s', async (_texts, { cached, server }: { cached?: number; server?: number }, shown) => {
  if (cached)
    await keyValueStorage.write('locales', JSON.stringify([inEnglish(cached, { greeting: 'cached' })]));
  answer(
    server
      ? { versions: { en: server, ru: 133 }, locales: [inEnglish(server, { greeting: 'sent', rest: null })] }
      : {},
  );
  await start();

  expect(screen.getByText(`en: ${shown}`)).toBeTruthy();
});

test('keeps what the backend sent for a start without network', async () => {
  answer({ versions: { en: 116 }, locales: [inEnglish(116, { greeting: 'sent' })] });
  await start();
  // Unmounts the first provider, so the second start can find the sent text only in storage.
  cleanup();
  answer({});
  await start();

  expect(screen.getByText('en: sent, kept')).toBeTruthy();
});

// Covers JSON cut off midway, a list with a null and a record without texts, and an object in
// place of a list. The high version 999 must not let a record without texts win. The backend
// answers with wrong types as well.
test.each([
  '[{"language":"en","languageName":"English","ver',
  '[null,{"language":"en","version":999}]',
  '{}',
])('starts with a damaged cache: %s', async (cache) => {
  await keyValueStorage.write('locales', cache);
  answer({ versions: 'soon', locales: 7 });
  await start();

  expect(screen.getByText('en: built-in, kept')).toBeTruthy();
});

test.each([
  ['the stored one', 'ru', 'ru: встроенный, rest'],
  ["the phone's one when none is stored", null, 'de: built-in, kept'],
  ['the default one when the stored one has no texts', 'de', 'en: built-in, kept'],
])('speaks %s', async (_language, stored, shown) => {
  // With nothing stored, the first entry counts and loses its region: "de-AT" becomes "de". No
  // German texts exist here, so the English ones appear under that language.
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['de-AT', 'ru']);
  answer({});
  await start({ language: stored });

  expect(screen.getByText(shown)).toBeTruthy();
});

// German is in no built-in record, so its button comes from the backend's answer, and the missing
// `rest` is taken from English.
test('a language that only the backend has is filled up with English', async () => {
  const german = { language: 'de', languageName: 'Deutsch', version: 1, data: { greeting: 'gesendet' } };
  answer({ versions: { en: 115, de: 1 }, locales: [german] });
  await start();
  fireEvent.click(screen.getByText('Deutsch'));

  expect(screen.getByText('de: gesendet, kept')).toBeTruthy();
});

test('another language changes the texts and the calendars at once', async () => {
  const onSetLanguage = jest.fn();
  answer({});
  await start({ onSetLanguage });
  fireEvent.click(screen.getByText('Русский'));

  // Read directly after the click, without waiting, so the switch may not depend on a request.
  // Month 2 is March, as XDate counts months from zero.
  expect(screen.getByText('ru: встроенный, rest')).toBeTruthy();
  expect(new XDate(2026, 2, 1).toString('MMMM')).toBe('Март');
  expect(onSetLanguage).toHaveBeenLastCalledWith(expect.any(String), 'ru');
});
