import '@platform/pressKeys';

import { Platform, TouchableOpacity } from 'react-native';
import type { TouchableOpacityProps } from 'react-native';
import { TouchableOpacity as SheetTouchable } from 'react-native-gesture-handler';

import { ACTIVE_OPACITY_DEFAULT } from '@/base/look/defaults';
import { opener } from '@platform/opener';

/** The least that a finger hits well, also in a browser, which knows no `hitSlop`. */
export const TOUCH_AREA = { justifyContent: 'center', minWidth: 44, minHeight: 44 } as const;

export type TouchableProps = TouchableOpacityProps & {
  /** Set it inside a bottom sheet, whose gestures swallow ordinary presses on Android. */
  isGestureHandlerNeeded?: boolean;
};

/**
 * Anything that can be pressed. It dims at once, and a screen reader takes it for a button named like the text
 * in it: give an `accessibilityLabel` where there is only a picture.
 */
export function Touchable({ isGestureHandlerNeeded, onPress, ...rest }: TouchableProps) {
  const isInAndroidSheet = isGestureHandlerNeeded && Platform.OS === 'android';
  const Pressable = isInAndroidSheet
    ? (SheetTouchable as unknown as typeof TouchableOpacity)
    : TouchableOpacity;
  // Phones say "selected" of a button. Browsers say it of tabs only, and call a button "pressed".
  const pressed = rest.accessibilityRole ? undefined : { 'aria-pressed': rest['aria-selected'] };
  return (
    <Pressable
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_DEFAULT}
      delayPressIn={0}
      // The sheets' kind knows no `aria-…`.
      accessibilityState={{
        busy: rest['aria-busy'],
        checked: rest['aria-checked'],
        disabled: rest.disabled ?? undefined,
        expanded: rest['aria-expanded'],
        selected: rest['aria-selected'],
      }}
      {...pressed}
      {...rest}
      onPress={
        onPress &&
        ((event) => {
          opener.remember(event);
          onPress(event);
        })
      }
    />
  );
}
