import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { StepButton } from '@/shared/buttons/StepButton';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { pickText, useLocale } from '@packages/localisation';
import { scaleFontSize, SCREEN_PADDING, scaleVertical } from '@packages/scaling';

/** Shows every typeface with all letters of the language, beside the phone's own. */
export function DebugFonts() {
  const { lang } = useLocale();
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <StepButton style={styles.button} onPress={() => setVisible(true)}>
        Check fonts
      </StepButton>
      <ExtendedModal visible={visible} onRequestClose={close}>
        <SafeAreaView style={styles.screen}>
          <ScrollView>
            {Object.entries({ system: {}, ...velmoraTextFont }).map(([name, font]) => (
              <View key={name} style={styles.entry}>
                <Text style={[font, styles.name]}>{name}</Text>
                <Text style={[font, styles.sample]}>{pickText(samples, lang)}</Text>
              </View>
            ))}
          </ScrollView>
          <StepButton style={styles.button} onPress={close}>
            Close
          </StepButton>
        </SafeAreaView>
      </ExtendedModal>
    </>
  );
}

const samples = {
  ru: 'Эй, жлоб! Где туз? Прячь юных съёмщиц в шкаф. 0123456789',
  en: 'Jackdaws love my big sphinx of quartz. 0123456789',
};

const styles = StyleSheet.create({
  button: { backgroundColor: APP_COLORS.GUARDSMAN_RED },
  screen: { flex: 1, padding: SCREEN_PADDING, backgroundColor: APP_COLORS.WHITE },
  entry: { paddingVertical: scaleVertical(8), borderBottomWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_GRAY },
  name: { fontSize: scaleFontSize(16) },
  sample: { fontSize: scaleFontSize(14) },
});
