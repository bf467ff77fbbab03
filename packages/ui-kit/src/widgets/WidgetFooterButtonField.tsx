/*
 * Draws a gradient bar with an optional centred label. It handles no press itself, so a touch is
 * left to the pressable element around the widget. The gradient runs from the bottom left corner
 * to the top right one, between two colours taken from the footer's record. Styles are rebuilt
 * when the colours or fonts change.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { scaleFontSizeUIKit, scaleHorizontalUIKit } from '../scaling';
import type { IWidgetFooter, WidgetLook } from './IWidget';

type WidgetFooterButtonFieldProps = WidgetLook & { widgetFooter: IWidgetFooter; testIdPrefix?: string };

/** A bar in the look of a button; the press belongs to the whole widget. */
export function WidgetFooterButtonField({
  widgetFooter: { gradientColors = [], button },
  testIdPrefix = '',
  colors = APP_COLORS,
  fonts = APP_FONTS,
}: WidgetFooterButtonFieldProps) {
  const styles = useMemo(() => getStyle(colors, fonts), [colors, fonts]); // widgets stand in lists
  // The gradient needs two colours, so gaps are filled: with one given, both ends take it and the
  // bar is plain; with none, both take the default. `||` lets an empty string count as missing
  // too.
  const first = gradientColors[0] || APP_COLORS.BUTTON_VELMORA;
  return (
    <LinearGradient
      testID={`${testIdPrefix}LINEAR_GRADIENT_BUTTON_ICON`}
      colors={[first, gradientColors[1] || first]}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={styles.bar}
    >
      {!!button?.value && (
        <Text testID={`${testIdPrefix}LINEAR_GRADIENT_BUTTON_VALUE`} style={styles.label}>
          {button.value}
        </Text>
      )}
    </LinearGradient>
  );
}

/**
 * The line height uses the font scale, as the font size does, so 12 and 14 grow together.
 */
const getStyle = ({ WHITE }: typeof APP_COLORS, fonts: typeof APP_FONTS) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: scaleHorizontalUIKit(20),
      borderRadius: scaleHorizontalUIKit(4),
      overflow: 'hidden',
    },
    label: {
      width: '100%',
      fontFamily: fonts.VELMORA_SANS_TEXT_REGULAR,
      fontSize: scaleFontSizeUIKit(12),
      lineHeight: scaleFontSizeUIKit(14),
      textAlign: 'center',
      color: WHITE,
    },
  });
