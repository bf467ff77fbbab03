/*
 * Draws one round key of the pad and reports its press. Its size is worked out once, when the
 * module loads, and is shared with `NumPad`, which leaves a gap of the same size where a key is
 * absent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';

/** Four rows of keys also fit into a low window. */
export const KEY_SIZE = Math.min(scaleHorizontal(76), scaleVertical(76));

type KeyProps = {
  onPress?: () => void;
  /** A text, or a picture. */
  children: ReactNode;
  /** Names a picture to screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * React Native accepts bare text only inside `Text`, so a string is wrapped and anything else is
 * drawn as it is. `textStyle` therefore has no effect on a picture.
 */
export const Key = ({ onPress, children, label, style, textStyle }: KeyProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    activeOpacity={0.75}
    delayPressIn={0}
    style={[styles.key, style]}
    onPress={onPress}
  >
    {typeof children === 'string' ? <Text style={[styles.text, textStyle]}>{children}</Text> : children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    width: KEY_SIZE,
    height: KEY_SIZE,
    borderRadius: KEY_SIZE / 2,
    backgroundColor: APP_COLORS.WHITE,
  },
  text: { fontSize: scaleFontSize(28), color: APP_COLORS.MAIN_TEXT },
});
