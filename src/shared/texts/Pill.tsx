/*
 * Draws a rounded touchable whose ground and letter colour both follow `isChosen`, which is also
 * told to screen readers as the checked state of a radio button. It keeps no state: the parent
 * decides which pill is chosen and changes that in its `onPress`.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { scaleHorizontal } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

/**
 * Other touchable props are spread after the role and the checked state, so a caller can replace
 * either.
 */
type PillProps = Omit<TouchableProps, 'children'> & { isChosen?: boolean; children: string };

/** One of a few choices in a row, such as a filter. */
export const Pill = ({ isChosen = false, style, children, ...rest }: PillProps) => (
  <Touchable
    hitSlop={6}
    accessibilityRole="radio"
    aria-checked={isChosen}
    {...rest}
    style={[styles.pill, isChosen && styles.chosen, style]}
  >
    <TextVelmora look="secondLine" color={isChosen ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK}>
      {children}
    </TextVelmora>
  </Touchable>
);

/**
 * `chosen` is applied after `pill` to replace its background, and the caller's `style` comes after
 * both.
 */
const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: scaleHorizontal(14),
    paddingVertical: scaleHorizontal(6),
    borderRadius: scaleHorizontal(16),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  chosen: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
