import type { PressableProps } from 'react-native';

/** What the flat buttons have in common. */
export type FlatButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> & {
  title: string;
  /** What a press does. */
  action?: PressableProps['onPress'];
  disabled?: boolean;
};
