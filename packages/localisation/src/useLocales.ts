import { useContext } from 'react';

import { LanguagesContext } from './LanguagesContext';

/** The languages to choose from, the chosen one, and the way to choose another. */
export const useLocales = () => useContext(LanguagesContext);
