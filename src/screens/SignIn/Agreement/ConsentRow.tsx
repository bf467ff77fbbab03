import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/shared/fields/CheckBox';
import { Paragraph } from '@/shared/texts/Paragraph';
import { useLocale } from '@packages/localisation';
import type { TextKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type ConsentRowProps<Key extends string> = {
  locale: TextKey<Key>;
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
};

export function ConsentRow<Key extends string>({ locale, isGiven, onChange }: ConsentRowProps<Key>) {
  const { text } = useLocale<Key>(locale);
  return (
    <View style={styles.row}>
      <CheckBox active={isGiven} accessibilityLabel={text ?? undefined} onPress={onChange} />
      <Paragraph size={14} style={styles.text}>
        {text}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  text: { flex: 1 },
});
