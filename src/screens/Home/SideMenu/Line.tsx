/*
 * Draws a dashed line one unit high across its parent, inset at both sides. The stroke runs at
 * 0.5, the middle of that height, so its default width of 1 fills it exactly.
 */
import { StyleSheet } from 'react-native';
import Svg, { Line as Stroke } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/**
 * Without either, the line adds no space above or below itself.
 */
type LineProps = { marginTop?: boolean; marginBottom?: boolean };

/** Parts the groups of the menu. */
export const Line = ({ marginTop, marginBottom }: LineProps) => (
  // Phones cannot dash a single side of a border.
  <Svg height={1} style={[styles.line, marginTop && styles.top, marginBottom && styles.bottom]}>
    <Stroke x2="100%" y1={0.5} y2={0.5} stroke={APP_COLORS.LIGHT_GRAY} strokeDasharray="4 4" />
  </Svg>
);

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', marginHorizontal: scaleHorizontal(16) },
  top: { marginTop: scaleVertical(8) },
  bottom: { marginBottom: scaleVertical(8) },
});
