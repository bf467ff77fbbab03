/*
 * Draws a bordered, transparent button that takes the same props as DefaultButton. As innerStyle
 * comes last, a background given there also covers the grey of a press, while the fade of a
 * disabled button is an opacity and stays.
 */
import { Text } from 'react-native';

import { getPressableOutlineButtonStyle, styles } from './buttonStyles';
import type { DefaultButtonProps } from './DefaultButton';
import { KitPressable } from './KitPressable';

export const OutlineButton = ({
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
      styles.outlineButtonContainer,
      getPressableOutlineButtonStyle(pressed, disabled),
      innerStyle,
    ]}
  >
    <Text style={[styles.outlineButtonText, textStyle]}>{title}</Text>
  </KitPressable>
);
