/*
 * Draws a round button with nothing but an icon, which is why the label is required. Its look is
 * layered from the state flags, while the press and the disabled state go straight to Touchable.
 * The smaller form gets a larger hitSlop to make up for its size: 32 + 2 × 6 and 40 + 2 × 2 both
 * come to 44 before scaling.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { scaleCircle } from '@packages/scaling';

type OptionButtonProps = Pick<TouchableProps, 'disabled' | 'onPress'> & {
  icon: LucideIcon;
  /** What a press does, for screen readers. */
  label: string;
  /** Something has been chosen with it. */
  isChosen?: boolean;
  /** Smaller and in light blue. */
  isPale?: boolean;
};

/** A round button beside an extra. */
export const OptionButton = ({ icon, label, isChosen, isPale, disabled, onPress }: OptionButtonProps) => (
  <Touchable
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={isPale ? 6 : 2}
    style={[styles.button, isChosen && styles.chosen, isPale && styles.pale, disabled && styles.disabled]}
    onPress={onPress}
  >
    <Icon of={icon} size={isPale ? 16 : 20} color={isPale ? APP_COLORS.VELMORA_BLUE : APP_COLORS.WHITE} />
  </Touchable>
);

/**
 * The order in the style list matters: pale comes after chosen, so a pale button keeps its light
 * background even when chosen. The opacity of disabled works on top of either.
 */
const styles = StyleSheet.create({
  button: {
    ...scaleCircle(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.HEATHER,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  chosen: { backgroundColor: APP_COLORS.VELMORA_BLUE },
  pale: { ...scaleCircle(32), backgroundColor: APP_COLORS.SMOKE_LIGHT, boxShadow: 'none' },
  disabled: { opacity: 0.4 },
});
