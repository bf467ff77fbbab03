/*
 * Holds the fixed shapes of the flat buttons and the functions that choose a look for their state.
 * A button lays the function's result over its container style, so keys missing from the result
 * keep the container's value. All three functions test pressed before disabled, so a press decides
 * when both are true.
 */
import { StyleSheet } from 'react-native';
import type { ViewStyle } from 'react-native';

import { APP_COLORS } from './APP_COLORS';
import { APP_FONTS } from './APP_FONTS';
import { scaleFontSizeUIKit, scaleHorizontalUIKit, scaleVerticalUIKit } from './scaling';

/** @public The size of every flat button. */
export const DEFAULT_SIZE = { width: '100%', height: scaleVerticalUIKit(44), borderRadius: 8 } as const;

/**
 * Without "as const" the values would widen to plain strings, which the style types do not accept
 * once they are spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const text = {
  fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR,
  fontSize: scaleFontSizeUIKit(18),
  textAlign: 'center',
} as const;
/**
 * Shared by both sides of the pay button; a width given to one side alone would push the middle
 * off centre.
 */
const payButtonSide = {
  width: scaleHorizontalUIKit(80),
  height: scaleVerticalUIKit(22),
  justifyContent: 'center',
} as const;

/**
 * Shared pieces are spread first, so a key written after them wins. The pay button leaves out the
 * centring piece because it spreads its three parts along a row.
 */
export const styles = StyleSheet.create({
  buttonContainer: { ...centred, ...DEFAULT_SIZE, backgroundColor: APP_COLORS.UI_PROGRESSIVE_BLUE },
  outlineButtonContainer: { ...centred, ...DEFAULT_SIZE, borderWidth: 1, backgroundColor: 'transparent' },
  linkButtonContainer: { ...centred, ...DEFAULT_SIZE, backgroundColor: 'transparent' },
  payButton: {
    ...DEFAULT_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleHorizontalUIKit(16),
    backgroundColor: APP_COLORS.UI_PROGRESSIVE_BLUE,
  },
  payButtonLeftTextContainer: payButtonSide,
  payButtonRightTextContainer: { ...payButtonSide, alignItems: 'flex-end' },
  text: { ...text, color: APP_COLORS.UI_WHITE },
  outlineButtonText: { ...text, color: APP_COLORS.UI_BLACK },
  linkButtonText: { ...text, color: APP_COLORS.UI_PROGRESSIVE_BLUE },
  linkDisabledText: { ...text, color: APP_COLORS.UI_SECONDARY },
  payButtonAdditionalText: {
    fontFamily: APP_FONTS.VELMORA_SANS_TEXT_REGULAR,
    fontSize: scaleFontSizeUIKit(14),
    color: APP_COLORS.UI_WHITE,
  },
});

export function getPressableDefaultButtonStyle(pressed: boolean, disabled: boolean): ViewStyle {
  if (pressed) return { backgroundColor: APP_COLORS.UI_PROGRESSIVE_BLUE_PRESSED };
  if (disabled) return { backgroundColor: APP_COLORS.UI_GRAY_1 };
  // Changes nothing visible, so the container's own blue shows through.
  return { opacity: 1 };
}

/**
 * Unlike the filled button, a disabled one keeps its background and fades as a whole, border and
 * title included: (false, true) gives an opacity of 0.3, and (true, false) gives only the grey
 * background.
 */
export function getPressableOutlineButtonStyle(pressed: boolean, disabled: boolean): ViewStyle {
  if (pressed) return { backgroundColor: APP_COLORS.UI_GRAY_1 };
  return { opacity: disabled ? 0.3 : 1 };
}

/**
 * Names a background in every state, since the container is blue and a black button has to cover
 * that at rest too: (false, false, true) gives UI_BLACK, and (false, true, true) the disabled
 * grey.
 */
export function getPressablePayButtonStyle(pressed: boolean, disabled: boolean, black: boolean): ViewStyle {
  const { UI_BLACK, UI_BLACK_PRESSED, UI_GRAY_1, UI_PROGRESSIVE_BLUE, UI_PROGRESSIVE_BLUE_PRESSED } =
    APP_COLORS;
  if (pressed) return { backgroundColor: black ? UI_BLACK_PRESSED : UI_PROGRESSIVE_BLUE_PRESSED };
  if (disabled) return { backgroundColor: UI_GRAY_1 };
  return { backgroundColor: black ? UI_BLACK : UI_PROGRESSIVE_BLUE };
}
