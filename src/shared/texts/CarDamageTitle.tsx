import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { TextKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

type CarDamageTitleProps<Key extends string> = {
  /** A locale key. A ready text is shown as it is. */
  title: TextKey<Key>;
};

/** The heading of a group on the damage pages and in the settings. */
export function CarDamageTitle<Key extends string>({ title }: CarDamageTitleProps<Key>) {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <TextVelmora
        locale={title}
        accessibilityRole="header"
        font="VelmoraSansHeadBold"
        size={12}
        color={APP_COLORS.DARK_GREY}
        position="center"
        upperCase
        style={styles.title}
      />
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleVertical(15),
  },
  line: { width: '15%', borderTopWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_GRAY },
  title: { flexShrink: 1, marginHorizontal: scaleHorizontal(8) },
});
