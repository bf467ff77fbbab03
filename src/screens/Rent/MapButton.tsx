/*
 * Draws an icon as a white, shadowed circle that floats over its parent. The label is translated
 * for screen readers and isn't drawn, so the icon alone has to tell a sighted user what the button
 * does.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import type { LocaleKey } from '@packages/localisation';
import { useLocale } from '@packages/localisation';
import { scaleCircle } from '@packages/scaling';

type MapButtonProps = {
  icon: LucideIcon;
  /** What a screen reader calls it. */
  label: LocaleKey;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A round button over a map. */
export function MapButton({ icon, label, onPress, style }: MapButtonProps) {
  const { getLocale } = useLocale();
  return (
    <Touchable
      accessibilityLabel={getLocale(label)}
      hitSlop={4}
      style={[styles.button, style]}
      onPress={onPress}
    >
      <Icon of={icon} size={20} />
    </Touchable>
  );
}

/**
 * The position is absolute but has no offsets, so the caller gives them in `style`, which comes
 * last and wins over these values. `hitSlop` adds 4 on each side: a circle of 40 then takes
 * touches across 48.
 */
const styles = StyleSheet.create({
  button: {
    ...scaleCircle(40),
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
});
