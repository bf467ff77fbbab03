import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { Touchable } from '@/shared/Touchable';
import { useLocales } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

export function LanguageSwitch() {
  const { locales, lang, onChangeLanguage } = useLocales();
  return (
    <View style={styles.row}>
      {locales.map(({ language, languageName }) => (
        <Touchable
          key={language}
          accessibilityState={{ selected: language === lang }}
          style={[styles.pill, language === lang && styles.chosen]}
          onPress={() => onChangeLanguage(language)}
        >
          <TextVelmora color={language === lang ? APP_COLORS.WHITE : undefined}>{languageName}</TextVelmora>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleHorizontal(8) },
  pill: {
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(8),
    borderRadius: scaleVertical(20),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  chosen: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
