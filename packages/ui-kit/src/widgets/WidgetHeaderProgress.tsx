/*
 * Draws a header row with a progress ring, the percentage inside it and a title beside it. One
 * colour, chosen from the percentage, serves the arc, the number and, thinned out, the track. The
 * ring's box is as large as the icon of the other header, and row and title use the same shared
 * styles.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { CircularProgress } from '../CircularProgress';
import { RegularText } from '../RegularText';
import { scaleHorizontalUIKit } from '../scaling';
import { HEADER_ICON, getHeaderStyle } from './getHeaderStyle';
import type { WidgetHeaderProps } from './WidgetHeaderBase';

/** A small ring with its number, and a title. */
export function WidgetHeaderProgress({
  header: { title, progressPercent },
  testIdPrefix = '',
  colors = APP_COLORS,
  fonts = APP_FONTS,
}: WidgetHeaderProps) {
  const { row, title: titleStyle } = useMemo(() => getHeaderStyle(colors, fonts), [colors, fonts]);
  const color = getProgressColour(progressPercent);
  const getTestID = (part: string) => `${testIdPrefix}WIDGET_HEADER${part}_${title}`;
  // The ring takes a fraction, so 45 becomes 0.45, and a missing percentage becomes 0. Its
  // rotation is 180 + (360 - 325) / 2 = 197.5 degrees, half the gap past the bottom, which centres
  // the gap of 35 degrees there. The two digits added for the track act as alpha only while the
  // progress colours are six-digit hex strings.
  return (
    <View testID={getTestID('HEADER_CONTAINER_VIEW')} style={row}>
      <View testID={getTestID('PROGRESS_CONTAINER_VIEW')} style={styles.box}>
        <View testID={getTestID('_PROGRESS_CIRCLE')}>
          <CircularProgress
            size={HEADER_ICON - scaleHorizontalUIKit(2)}
            strokeWidth={scaleHorizontalUIKit(3)}
            progress={(progressPercent ?? 0) / 100}
            color={color}
            trackColor={`${color}14`}
            sweep={SWEEP}
            rotation={180 + (360 - SWEEP) / 2} // the gap is at the bottom
          >
            <Text style={[styles.number, { color }]}>{progressPercent}</Text>
          </CircularProgress>
        </View>
      </View>
      <RegularText testID={getTestID('PROGRESS_CONTAINER_TITLE')} innerStyle={titleStyle}>
        {title}
      </RegularText>
    </View>
  );
}

/** Degrees of a full ring. */
const SWEEP = 325;

/**
 * Each limit belongs to the lower step: 10 is red, 20 orange, 50 yellow and 51 green. The checks
 * must run upwards, because the first match wins. A missing percentage counts as 100.
 */
function getProgressColour(percent = 100) {
  if (percent <= 10) return APP_COLORS.PROGRESS_BAR_RED;
  if (percent <= 20) return APP_COLORS.PROGRESS_BAR_ORANGE;
  if (percent <= 50) return APP_COLORS.PROGRESS_BAR_YELLOW;
  return APP_COLORS.PROGRESS_BAR_GREEN;
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: HEADER_ICON,
    height: HEADER_ICON,
    marginRight: scaleHorizontalUIKit(8),
  },
  number: { fontFamily: APP_FONTS.VELMORA_SANS_TEXT_MEDIUM, fontSize: 8, fontWeight: '500' },
});
