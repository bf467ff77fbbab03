/*
 * Draws a thin line of full width; `innerStyle` comes last in the array, so what it sets wins over
 * the default colour and height.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { scaleVertical } from '@packages/scaling';

export const ZentrikDash = ({ innerStyle }: { innerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, innerStyle]} />
);

const styles = StyleSheet.create({
  line: { width: '100%', height: scaleVertical(1), backgroundColor: NEWER_COLORS.BACKGROUND },
});
