/*
 * Fades a button while it is pressed. The caller's props may replace the wider touch area but not
 * the style function; innerStyle comes last in it, so it can override the fade.
 */
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { KitPressable } from '@packages/ui-kit/KitPressable';

import { getPressableComponentStyles } from './getPressableComponentStyles';

type PressableComponentProps = Omit<PressableProps, 'style'> & { innerStyle?: StyleProp<ViewStyle> };

/** The body of the buttons on the first screens. */
export const PressableComponent = ({ innerStyle, ...rest }: PressableComponentProps) => (
  <KitPressable
    hitSlop={10}
    {...rest}
    style={({ pressed }) => [getPressableComponentStyles(pressed), innerStyle]}
  />
);
