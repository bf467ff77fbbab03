/*
 * Draws text in the kit's default look, with single properties replaced by props. The pieces are
 * merged into one flat style in which later entries win: defaults, single props, underline, then
 * innerStyle. A falsy prop adds nothing, so a fontSizeScaled of 0 keeps the default size.
 */
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { scaleFontSize } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';
import { APP_FONTS } from './APP_FONTS';
import { scaleFontSizeUIKit } from './scaling';

type RegularTextProps = Pick<TextProps, 'testID' | 'numberOfLines' | 'children'> &
  Pick<TextStyle, 'fontFamily' | 'color' | 'textAlign' | 'fontWeight'> & {
    /** In units of the design, like the line height. */
    fontSizeScaled?: number;
    lineHeightScaled?: number;
    isUnderlined?: boolean;
    /** Wins over all the others, and is not scaled. */
    innerStyle?: StyleProp<TextStyle>;
  };

/**
 * The memo compares innerStyle by identity, so a style written inline by the caller is merged anew
 * on every render, while a constant one keeps the cached result.
 */
export function RegularText({
  fontFamily,
  fontSizeScaled,
  color,
  lineHeightScaled,
  textAlign,
  fontWeight,
  isUnderlined = false,
  innerStyle,
  ...rest
}: RegularTextProps) {
  // Lists draw many texts, and a redraw seldom changes their look.
  const style = useMemo(
    () =>
      StyleSheet.flatten([
        styles.text,
        !!fontFamily && { fontFamily },
        !!fontSizeScaled && { fontSize: scaleFontSize(fontSizeScaled) },
        !!color && { color },
        !!lineHeightScaled && { lineHeight: scaleFontSize(lineHeightScaled) },
        !!textAlign && { textAlign },
        !!fontWeight && { fontWeight },
        isUnderlined && styles.underlined,
        innerStyle,
      ]),
    [color, fontFamily, fontSizeScaled, fontWeight, innerStyle, isUnderlined, lineHeightScaled, textAlign],
  );
  return <Text {...rest} style={style} />;
}

/**
 * No line height is set here, so a text without lineHeightScaled or innerStyle leaves its line
 * spacing to the platform.
 */
const styles = StyleSheet.create({
  text: {
    fontFamily: APP_FONTS.VELMORA_SANS_TEXT_REGULAR,
    fontSize: scaleFontSizeUIKit(14),
    color: APP_COLORS.DARK_GRAY,
    textAlign: 'left',
  },
  underlined: { textDecorationLine: 'underline' },
});
