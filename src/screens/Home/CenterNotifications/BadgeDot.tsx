import { View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

type BadgeDotProps = { size?: number; color?: string };

export function BadgeDot({ size = 8, color = APP_COLORS.FIRE_RED_3 }: BadgeDotProps) {
  const diameter = scaleHorizontal(size);
  return (
    <View style={{ width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: color }} />
  );
}
