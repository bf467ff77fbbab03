import type { PressableProps } from 'react-native';

import type { KitPressableProps } from './KitPressable';

/** What the flat buttons have in common. */
export type FlatButtonProps = Omit<KitPressableProps, 'children' | 'disabled' | 'onPress' | 'style'> & {
  title: string;
  /** What a press does. */
  action?: PressableProps['onPress'];
  disabled?: boolean;
};
