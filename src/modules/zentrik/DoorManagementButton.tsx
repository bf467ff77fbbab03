/*
 * Draws one round button from the flags it is given and keeps no state. Two questions are answered
 * apart: whether it looks dimmed and whether it can be pressed. The dot and the selected state for
 * screen readers come from one value, so they can't disagree.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_NEW_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import {
  CAR_MANAGEMENT_SMALL_BUTTON_SIZE,
  INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY,
} from './carManagementButtons';

type DoorManagementButtonProps = {
  icon: LucideIcon;
  /**
   * Drawn at 26 unless given.
   */
  iconSize?: number;
  /** What it does, for screen readers. */
  label: LocaleKey;
  onButtonPress: () => void;
  /** The car is as the button would make it. */
  isActive?: boolean;
  /**
   * Blocks the press and also puts out the dot, even if isActive is true.
   */
  isDisabled: boolean;
  /** A command was begun a moment ago. */
  isOperationInProgress: boolean;
  /**
   * False suits a command that leaves no lasting state, such as blinking the lights. The icon then
   * stays in the middle, as it is lowered only to make room for the dot.
   */
  isPointVisible?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
};

/** A small round button of the digital key. Its dot is lit while the car is as the button would make it. */
export function DoorManagementButton({
  icon,
  iconSize = 26,
  label,
  onButtonPress,
  isActive = false,
  isDisabled,
  isOperationInProgress,
  isPointVisible = true,
  innerStyle,
}: DoorManagementButtonProps) {
  const { getLocale } = useLocale();
  // During an operation the button looks inactive, but it is still pressable, so onButtonPress
  // must be ready for a press at that time.
  const isDimmed = isDisabled || isOperationInProgress;
  // With isActive true and isDisabled true the dot is grey; it is lit again once the command has
  // ended, if the car is still in that state.
  const isLit = isActive && !isDisabled;
  return (
    <Touchable
      isGestureHandlerNeeded
      accessibilityLabel={getLocale(label)}
      aria-selected={isLit}
      disabled={isDisabled}
      activeOpacity={isDimmed ? 0.75 : 0.5}
      style={innerStyle}
      onPress={onButtonPress}
    >
      <View style={[styles.face, isDimmed ? styles.dimmed : styles.raised]}>
        {isPointVisible && <View style={[styles.point, isLit && styles.lit]} />}
        <View style={isPointVisible && styles.lowered}>
          <Icon of={icon} size={iconSize} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * Half the size as the radius makes the face a circle. It has either the shadow or the lower
 * opacity, not both.
 */
const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CAR_MANAGEMENT_SMALL_BUTTON_SIZE,
    height: CAR_MANAGEMENT_SMALL_BUTTON_SIZE,
    borderRadius: CAR_MANAGEMENT_SMALL_BUTTON_SIZE / 2,
    backgroundColor: APP_COLORS.WHITE,
  },
  raised: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)' },
  dimmed: { opacity: INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY },
  point: {
    ...scaleCircle(9),
    position: 'absolute',
    top: scaleHorizontal(7),
    backgroundColor: APP_COLORS.LIGHT_GRAY,
  },
  lit: { backgroundColor: APP_NEW_COLORS.MAIN_BLUE },
  lowered: { marginTop: scaleHorizontal(8) },
});
