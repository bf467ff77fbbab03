import type { LucideIcon } from 'lucide-react-native';
import { Pressable, StyleSheet } from 'react-native';
import type { ViewStyle } from 'react-native';

import { scaleHorizontal } from '@packages/scaling';

import { LOG_COLORS } from './LOG_COLORS';

type RoundButtonProps = {
  icon: LucideIcon;
  /** Read aloud; nothing else says what the button does. */
  label: string;
  onPress: () => void;
  color?: string;
  style?: ViewStyle;
};

export function RoundButton({
  icon: Icon,
  label,
  onPress,
  color = LOG_COLORS.MAIN_DARK,
  style,
}: RoundButtonProps) {
  // The types of the library's browser form leave `color` out, so it goes in with the size.
  const look = { size: scaleHorizontal(18), color };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { borderColor: color }, style, pressed && styles.pressed]}
    >
      <Icon {...look} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: scaleHorizontal(36),
    height: scaleHorizontal(36),
    borderRadius: scaleHorizontal(18),
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LOG_COLORS.WHITE,
  },
  pressed: { opacity: 0.5 },
});
