/*
 * Puts two thin lines in a row that share the free width equally, with the caption between them as
 * a header. Without a caption, or with an empty one, the two meet and look like one line. `color`
 * changes the lines only.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

type TextLineProps = { text?: string; color?: string };

/** A line across the page with a caption in it, or an unbroken one. */
export const TextLine = ({ text, color = APP_COLORS.VERY_LIGHT_GRAY_2 }: TextLineProps) => (
  <View style={styles.row}>
    <View style={[styles.line, { backgroundColor: color }]} />
    {Boolean(text) && (
      <TextVelmora
        accessibilityRole="header"
        font="VelmoraSansHeadBold"
        size={12}
        lineHeight={16}
        color={APP_COLORS.DARK_GREY}
        position="center"
        upperCase
        style={styles.text}
      >
        {text}
      </TextVelmora>
    )}
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

/**
 * A long caption shrinks and wraps instead of pushing the lines out: `minWidth` keeps a piece of
 * each line visible beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleHorizontal(4),
    paddingVertical: scaleVertical(14),
  },
  line: { flexGrow: 1, minWidth: scaleHorizontal(12), height: 1 },
  text: { flexShrink: 1, marginHorizontal: scaleHorizontal(12) },
});
