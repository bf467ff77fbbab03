import { createContext } from 'react';

import type { LocaleRecord } from './localeRecords';

/** What the choice of a language needs. */
export const LanguagesContext = createContext<{
  locales: LocaleRecord[];
  lang: string;
  onChangeLanguage: (language: string) => void;
}>({ locales: [], lang: '', onChangeLanguage() {} });
