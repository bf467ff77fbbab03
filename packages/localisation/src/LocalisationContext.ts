import { createContext } from 'react';

import type { GetLocale } from './localeKeys';

/** What every element reads. It changes only when the shown texts do. */
export const LocalisationContext = createContext<{ getLocale: GetLocale; lang: string }>({
  getLocale: (key) => key,
  lang: '',
});
