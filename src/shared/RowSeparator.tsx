import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { TextVelmora } from './texts/TextVelmora';

/** A title between two dashes, over a group of rows. */
export const RowSeparator = memo(function RowSeparator({ title }: { title: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.dash} />
      <TextVelmora
        accessibilityRole="header"
        font="VelmoraSansHeadBold"
        size={12}
        position="center"
        upperCase
        style={styles.title}
      >
        {title}
      </TextVelmora>
      <View style={styles.dash} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dash: {
    width: scaleHorizontal(64),
    borderTopWidth: scaleVertical(1),
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
  title: { flexShrink: 1, marginHorizontal: scaleHorizontal(8), letterSpacing: scaleHorizontal(0.4) },
});
