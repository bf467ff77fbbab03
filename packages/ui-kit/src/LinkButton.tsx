/*
 * Draws a button that is only coloured text on a transparent ground. It shares the outline
 * button's state styles, so disabling fades the whole button to 0.3 on top of the title's own
 * disabled colour.
 */
import { Text } from 'react-native';

import { getPressableOutlineButtonStyle, styles } from './buttonStyles';
import type { FlatButtonProps } from './FlatButtonProps';
import { KitPressable } from './KitPressable';

export const LinkButton = ({ title, action, disabled = false, ...rest }: FlatButtonProps) => (
  <KitPressable
    {...rest}
    disabled={disabled}
    onPress={action}
    style={({ pressed }) => [styles.linkButtonContainer, getPressableOutlineButtonStyle(pressed, disabled)]}
  >
    <Text style={[styles.linkButtonText, disabled && styles.linkDisabledText]}>{title}</Text>
  </KitPressable>
);
