import { useContext } from 'react';

import type { TextKey } from './localeKeys';
import { LocalisationContext } from './LocalisationContext';

/** The look-up of texts in the language that the application shows, and that language's code. */
export function useLocale<Key extends string>(key?: TextKey<Key>) {
  const { getLocale, lang } = useContext(LocalisationContext);
  return { text: key ? getLocale<Key>(key) : null, getLocale, lang };
}
