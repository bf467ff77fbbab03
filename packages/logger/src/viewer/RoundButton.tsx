/*
 * Draws a circular button with nothing but an icon in it, shaped by one size and one colour.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import type { ViewStyle } from 'react-native';

import { scaleHorizontal } from '@packages/scaling';
import { KitPressable } from '@packages/ui-kit/KitPressable';

import { LOG_COLORS } from './LOG_COLORS';

type RoundButtonProps = {
  /**
   * The component itself, not an element, so that the button can set its size and colour.
   */
  icon: LucideIcon;
  /** Read aloud; nothing else says what the button does. */
  label: string;
  onPress: () => void;
  /**
   * The diameter. The default is scaled already, and a given value is used as it is.
   */
  size?: number;
  color?: string;
  /**
   * Overrides the basic look, but the dimming of a pressed button comes after it.
   */
  style?: ViewStyle;
};

export function RoundButton({
  icon: Icon,
  label,
  onPress,
  size = scaleHorizontal(36),
  color = LOG_COLORS.MAIN_DARK,
  style,
}: RoundButtonProps) {
  // A size of 36 gives a radius of 18, hence a circle, and an icon of 18.
  return (
    <KitPressable
      accessibilityLabel={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { width: size, height: size, borderRadius: size / 2, borderColor: color },
        style,
        pressed && styles.pressed,
      ]}
    >
      <Icon size={size / 2} color={color} />
    </KitPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LOG_COLORS.WHITE,
  },
  pressed: { opacity: 0.5 },
});
