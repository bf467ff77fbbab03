/*
 * Draws a filled button with its title in the middle. Props it does not name go straight through
 * to KitPressable, which calls the style function with the pressed flag. In the style array later
 * entries win: innerStyle beats the state colour, and that beats the container's blue.
 */
import { Text } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { getPressableDefaultButtonStyle, styles } from './buttonStyles';
import type { FlatButtonProps } from './FlatButtonProps';
import { KitPressable } from './KitPressable';

export type DefaultButtonProps = FlatButtonProps & {
  /** Wins over the colours of the pressed and the disabled button. */
  innerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const DefaultButton = ({
  title,
  action,
  disabled = false,
  innerStyle,
  textStyle,
  ...rest
}: DefaultButtonProps) => (
  <KitPressable
    {...rest}
    disabled={disabled}
    onPress={action}
    style={({ pressed }) => [
      styles.buttonContainer,
      getPressableDefaultButtonStyle(pressed, disabled),
      innerStyle,
    ]}
  >
    <Text style={[styles.text, textStyle]}>{title}</Text>
  </KitPressable>
);
