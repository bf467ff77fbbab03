import { Platform, Pressable } from 'react-native';
import type { PressableProps } from 'react-native';
import { Pressable as SheetPressable } from 'react-native-gesture-handler';

export type KitPressableProps = PressableProps & {
  /** Set it inside a bottom sheet, whose gestures swallow ordinary presses on Android. */
  isGestureHandlerNeeded?: boolean;
};

// Without it the browser shows a press 50 ms late; phones know no such delay.
const atOnce = { delayPressIn: 0 };

/** The body of the kit's buttons. Give an `accessibilityLabel` where there is only a picture on it. */
export function KitPressable({ isGestureHandlerNeeded, ...rest }: KitPressableProps) {
  const isInAndroidSheet = isGestureHandlerNeeded && Platform.OS === 'android';
  const Body = isInAndroidSheet ? (SheetPressable as unknown as typeof Pressable) : Pressable;
  return <Body accessibilityRole="button" {...atOnce} {...rest} />;
}
