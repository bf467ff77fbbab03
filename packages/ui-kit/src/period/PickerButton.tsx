/*
 * Draws a label above a value on a rounded field. It keeps no state: the value arrives as finished
 * text, and whoever handles the press sees to a new one.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { APP_TOUCHABLE_ACTIVE_OPACITY } from '../constants';
import { KitPressable } from '../KitPressable';
import { RegularText } from '../RegularText';

type PickerButtonProps = {
  label: string;
  value: string;
  /**
   * Receives the text that is shown. Without a handler the button is disabled.
   */
  onPress?: (value: string) => void;
  /**
   * Comes last in the list and so overrides the button's own styles.
   */
  style?: StyleProp<ViewStyle>;
};

/** A value under its label, in a bottom sheet. A press asks for another value. */
export const PickerButton = ({ label, value, onPress, style }: PickerButtonProps) => (
  <KitPressable
    isGestureHandlerNeeded
    disabled={!onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    onPress={() => onPress?.(value)}
  >
    <RegularText innerStyle={styles.label}>{label}</RegularText>
    <RegularText innerStyle={styles.value}>{value}</RegularText>
  </KitPressable>
);

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const font = { fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR };

/**
 * The line heights use the font's scaler, so they grow along with the text. Unscaled, the button
 * is 8 + 16 + 4 + 24 + 8 = 60 high.
 */
const styles = StyleSheet.create({
  button: {
    gap: scaleVertical(4),
    paddingHorizontal: scaleHorizontal(12),
    paddingVertical: scaleVertical(8),
    borderRadius: 8,
    backgroundColor: APP_COLORS.BACKGROUND_GRAY_2,
  },
  pressed: { opacity: APP_TOUCHABLE_ACTIVE_OPACITY },
  label: {
    ...font,
    fontSize: scaleFontSize(12),
    lineHeight: scaleFontSize(16),
    color: APP_COLORS.VIN_TEXT_LIGHT_GRAY,
  },
  value: { ...font, fontSize: scaleFontSize(16), lineHeight: scaleFontSize(24), color: APP_COLORS.BLACK },
});
