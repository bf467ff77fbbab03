/*
 * Lays out one line: a bold title that takes the free width, and a large price after it on the
 * same baseline. A missing sum is shown as 0, since the default stands in for undefined, though
 * not for null.
 */
import { StyleSheet, View } from 'react-native';

import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** What the customer pays in the end. */
export const DueSum = ({ title, sum = 0 }: { title: LocaleKey; sum?: number }) => (
  <View style={styles.line}>
    <TextVelmora look="text" font="VelmoraSansTextBold" locale={title} style={styles.title} />
    <Price look="pageTitle" accessibilityRole="text" sum={sum} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: scaleHorizontal(16) },
  title: { flex: 1 },
});
