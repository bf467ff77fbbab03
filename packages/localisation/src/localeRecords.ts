/** The texts of one language: built in, cached or sent by the backend. */
export type LocaleRecord = {
  /** "en" */
  language: string;
  /** The language's name in itself: "English", "Русский". */
  languageName: string;
  /** A greater number is a newer set of texts. */
  version: number;
  data: Record<string, string>;
};

/** Language code → version. */
export type LocaleVersions = Record<string, number>;

export const getLanguages = (records: LocaleRecord[]) => records.map(({ language }) => language);

export const getVersions = (records: LocaleRecord[]): LocaleVersions =>
  Object.fromEntries(records.map(({ language, version }) => [language, version]));

/** The records of a stored or received list that can be used: half a file must not stop the start. */
export const readLocaleRecords = (list: unknown): LocaleRecord[] =>
  Array.isArray(list) ? list.filter(isLocaleRecord) : [];

const isLocaleRecord = (value: Partial<LocaleRecord> | null): value is LocaleRecord =>
  typeof value?.language === 'string' &&
  typeof value.languageName === 'string' &&
  typeof value.version === 'number' &&
  typeof value.data === 'object' &&
  value.data !== null;

/** The newest texts of each language, in the order of the languages. Of equal versions the first one stays. */
export const pickNewestLocales = (languages: string[], records: LocaleRecord[]) =>
  [...new Set(languages)].flatMap((lang) => {
    const candidates = records.filter(({ language }) => language === lang);
    return candidates.length
      ? candidates.reduce((best, next) => (next.version > best.version ? next : best))
      : [];
  });

/**
 * Keys without a text take the built-in one, so that a set made for an older application fits this one.
 * A language that the application does not bring along is filled up with English.
 */
export function completeLocale(record: LocaleRecord, bundled: LocaleRecord[]): LocaleRecord {
  const findBuiltIn = (lang: string) => bundled.find(({ language }) => language === lang);
  const builtIn = findBuiltIn(record.language) ?? findBuiltIn('en');
  const texts = Object.entries(record.data).filter(([, text]) => typeof text === 'string');
  return { ...record, data: { ...builtIn?.data, ...Object.fromEntries(texts) } };
}
