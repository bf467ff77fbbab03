/*
 * Draws a pill for each language that `useLocales` lists and marks the current one. A press goes
 * to `onChangeLanguage`; no choice is kept here, so the mark moves only when `lang` does.
 */
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/shared/texts/Pill';
import { useLocales } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

export function LanguageSwitch() {
  const { locales, lang, onChangeLanguage } = useLocales();
  return (
    <View style={styles.row}>
      {locales.map(({ language, languageName }) => (
        <Pill key={language} isChosen={language === lang} onPress={() => onChangeLanguage(language)}>
          {languageName}
        </Pill>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: scaleHorizontal(8) } });
