/*
 * Draws a filled circle sized through `scaleCircle`; the colour comes last in the style, so it
 * wins.
 */
import { View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleCircle } from '@packages/scaling';

type BadgeDotProps = { size?: number; color?: string };

export const BadgeDot = ({ size = 8, color = APP_COLORS.FIRE_RED_3 }: BadgeDotProps) => (
  <View style={[scaleCircle(size), { backgroundColor: color }]} />
);
