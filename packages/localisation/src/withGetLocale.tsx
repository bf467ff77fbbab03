/*
 * Wraps a component so that it receives the look-up and a language code as props.
 */
import type { ComponentType } from 'react';

import type { GetLocale } from './localeKeys';
import { toTextLanguage } from './pickText';
import { useLocale } from './useLocale';

type LocaleProps = { getLocale: GetLocale; lang: 'ru' | 'en' };

/** @public Hands a class the texts, which functions get from `useLocale`. */
export function withGetLocale<Props extends LocaleProps>(Screen: ComponentType<Props>) {
  return function WithGetLocale(props: Omit<Props, keyof LocaleProps> & Partial<LocaleProps>) {
    const { getLocale, lang } = useLocale();
    // The caller's own props come last and win. A language such as "fr" arrives as "en".
    return <Screen {...({ getLocale, lang: toTextLanguage(lang), ...props } as Props)} />;
  };
}
