import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether the phone's keyboard covers a part of the window, and how much. Never in the browser. */
export function useKeyboard() {
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  const keyboardShown = height > 0;
  // Android counts from the upper edge of the navigation bar, which lies over the window as well.
  const keyboardHeight = keyboardShown && Platform.OS === 'android' ? height + bottom : height;
  return { keyboardShown, keyboardHeight };
}
