import { Pressable } from 'react-native';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

/** Takes the presses that nothing inside it wants. Screen readers and keyboards pass over it. */
export const PressArea = ({
  style,
  ...rest
}: Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }) => (
  <Pressable accessible={false} tabIndex={-1} {...rest} style={[{ cursor: 'auto' }, style]} />
);
