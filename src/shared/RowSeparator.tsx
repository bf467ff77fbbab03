import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { TextVelmora } from './texts/TextVelmora';

type RowSeparatorProps = {
  /** The key of its title. */
  locale?: LocaleKey;
  /** A ready title instead. */
  title?: string;
};

/** A title between two dashes, over a group of rows. */
export const RowSeparator = memo(function RowSeparator({ locale, title }: RowSeparatorProps) {
  return (
    <View style={styles.row}>
      <View style={styles.dash} />
      <TextVelmora
        locale={locale}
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
  // The dashes give way before a long title breaks.
  dash: {
    flexShrink: 1000,
    width: scaleHorizontal(64),
    minWidth: scaleHorizontal(16),
    borderTopWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
  title: { flexShrink: 1, marginHorizontal: scaleHorizontal(8), letterSpacing: scaleHorizontal(0.4) },
});
