/*
 * Draws the heading of a block, taken from a locale key and announced as a header, with a coloured
 * bar below it.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type BlockTitleProps = { title: LocaleKey; isTotalTitle?: boolean };

export const BlockTitle = ({ title, isTotalTitle = false }: BlockTitleProps) => (
  <View style={styles.block}>
    <TextVelmora look="secondLine" font="VelmoraSansTextBold" accessibilityRole="header" locale={title} />
    <View style={[styles.bar, isTotalTitle && styles.totalBar]} />
  </View>
);

/**
 * The two digits after the colour are its alpha in hex: 40 is 64 of 255, about 25%, and 80 is 128,
 * about 50%. This works with a six-digit hex colour.
 */
const styles = StyleSheet.create({
  block: { gap: scaleHorizontal(4) },
  bar: { height: scaleHorizontal(5), backgroundColor: `${APP_COLORS.VELMORA_BLUE}40` },
  totalBar: { backgroundColor: `${APP_COLORS.VELMORA_BLUE}80` },
});
