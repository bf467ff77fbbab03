import { View } from 'react-native';

import { isReleaseBuild } from '@/base/isReleaseBuild';
import { Page } from '@/shared/pages/Page';
import { ChoiceRow } from '@/shared/rows/ChoiceRow';
import { RowSeparator } from '@/shared/RowSeparator';
import { useLocale, useLocales } from '@packages/localisation';

import { DevelopmentTools } from './DevelopmentTools';

export function Settings() {
  const { getLocale } = useLocale();
  const { locales, lang, onChangeLanguage } = useLocales();
  return (
    <Page>
      <View>
        <RowSeparator locale="language_interface" />
        <View accessibilityRole="radiogroup" accessibilityLabel={getLocale('language_interface')}>
          {locales.map(({ language, languageName }) => (
            <ChoiceRow key={language} isChosen={language === lang} onPress={() => onChangeLanguage(language)}>
              {languageName}
            </ChoiceRow>
          ))}
        </View>
      </View>
      {!isReleaseBuild && <DevelopmentTools />}
    </Page>
  );
}
