export * from './languageCodes';
export type * from './localeKeys';
export type { LocaleRecord } from './localeRecords';
export * from './pickText';
export * from './useLocale';
export * from './useLocales';
export * from './wordForms';
