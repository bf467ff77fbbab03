import { Pressable } from 'react-native';
import type { PressableProps } from 'react-native';

// Without it the browser shows a press 50 ms late; phones know no such delay.
const atOnce = { delayPressIn: 0 };

/** The body of the kit's buttons. Give an `accessibilityLabel` where there is only a picture on it. */
export const KitPressable = (props: PressableProps) => (
  <Pressable accessibilityRole="button" {...atOnce} {...props} />
);
