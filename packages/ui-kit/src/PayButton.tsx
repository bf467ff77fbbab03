/*
 * Draws a row of three parts: a text on the left, a middle and a text on the right. Both side
 * boxes are drawn even when their text is empty, because their equal widths keep the middle
 * centred.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { getPressablePayButtonStyle, styles } from './buttonStyles';
import type { FlatButtonProps } from './FlatButtonProps';
import { KitPressable } from './KitPressable';

type PayButtonProps = FlatButtonProps & {
  leftText?: string;
  rightText?: string;
  /**
   * Picks the black colours for rest and press; a disabled button is grey either way.
   */
  black?: boolean;
  /** Stands in the middle, in place of the title. */
  children?: ReactNode;
};

/**
 * The title gives way to anything but null and undefined, so children of false leave the middle
 * blank.
 */
export const PayButton = ({
  title,
  action,
  disabled = false,
  leftText = '',
  rightText = '',
  black = false,
  children,
  ...rest
}: PayButtonProps) => (
  <KitPressable
    {...rest}
    disabled={disabled}
    onPress={action}
    style={({ pressed }) => [styles.payButton, getPressablePayButtonStyle(pressed, disabled, black)]}
  >
    <View style={styles.payButtonLeftTextContainer}>
      <Text style={styles.payButtonAdditionalText}>{leftText}</Text>
    </View>
    {children ?? <Text style={styles.text}>{title}</Text>}
    <View style={styles.payButtonRightTextContainer}>
      <Text style={styles.payButtonAdditionalText}>{rightText}</Text>
    </View>
  </KitPressable>
);
