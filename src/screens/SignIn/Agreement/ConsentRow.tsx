/*
 * Draws one consent as a checkbox with its wording beside it; the state belongs to the parent,
 * which passes isGiven in.
 */
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/shared/fields/CheckBox';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type ConsentRowProps = {
  locale: LocaleKey;
  isGiven: boolean;
  /**
   * Goes to CheckBox as it is: the row works out no new value itself.
   */
  onChange: (isGiven: boolean) => void;
};

export function ConsentRow({ locale, isGiven, onChange }: ConsentRowProps) {
  // Looked up here because it is used twice, as the visible wording and as the checkbox's
  // accessible name.
  const { text } = useLocale(locale);
  return (
    <View style={styles.row}>
      <CheckBox active={isGiven} accessibilityLabel={text ?? undefined} onPress={onChange} />
      <TextVelmora look="secondLine" style={styles.text}>
        {text}
      </TextVelmora>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  text: { flex: 1 },
});
