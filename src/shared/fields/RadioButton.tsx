/*
 * Draws an empty ring, or a filled disc with a white dot when `active`. It holds no state, so the
 * owner decides which button of a group is active.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scale } from '@packages/scaling';

type RadioButtonProps = { active?: boolean; style?: StyleProp<ViewStyle> };

/** Marks one of several choices. It takes no presses: the row around it does. */
export function RadioButton({ active, style }: RadioButtonProps) {
  // `style` stands last, so the caller's values win over both looks.
  return (
    <View style={[styles.circle, active && styles.active, style]}>
      {active && <View style={styles.oval} />}
    </View>
  );
}

/**
 * A circle needs a radius of half its side: 14 gives 7.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  circle: {
    ...round(scale(24, 'width')),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: APP_COLORS.LIGHT_GRAY,
  },
  active: { borderWidth: 0, backgroundColor: APP_COLORS.VELMORA_BLUE },
  oval: { ...round(scale(14, 'width')), backgroundColor: APP_COLORS.WHITE },
});
