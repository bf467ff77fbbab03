/*
 * Draws an outlined, rounded button with centred text and passes a press on to onPress. With no
 * press-in delay it reacts to the finger at once.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { TouchableOpacityProps } from 'react-native';

import { APP_COLORS } from './APP_COLORS';
import { APP_FONTS } from './APP_FONTS';

/**
 * Children are put inside a Text, so they should be text.
 */
type ButtonProps = Pick<TouchableOpacityProps, 'onPress'> & { children?: ReactNode };

/** The kit's plain button. */
export const Button = ({ onPress, children = '' }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" delayPressIn={0} style={styles.button} onPress={onPress}>
    <Text style={styles.text}>{children}</Text>
  </TouchableOpacity>
);

/**
 * These sizes are plain layout units and don't scale with the window.
 */
const styles = StyleSheet.create({
  button: {
    marginVertical: 7,
    borderWidth: 1,
    borderColor: APP_COLORS.BLACK,
    borderRadius: 30,
    paddingVertical: 14,
    backgroundColor: APP_COLORS.BACKGROUND,
  },
  text: {
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR,
    fontSize: 18,
    fontWeight: '500',
    textAlign: 'center',
    color: APP_COLORS.BLACK,
  },
});
