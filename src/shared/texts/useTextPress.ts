import { useState } from 'react';
import type { TextProps } from 'react-native';

/** What a text needs to be pressed like everything else: it dims at once, and answers the keyboard. */
export function useTextPress(onPress: TextProps['onPress']) {
  const [isPressed, setIsPressed] = useState(false);
  if (!onPress) return { isPressed: false };

  const letGo = () => setIsPressed(false);
  const handlers = {
    accessibilityRole: 'link',
    suppressHighlighting: true,
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => setIsPressed(true),
    onResponderRelease: letGo,
    onResponderTerminate: letGo,
    // Only the browser knows it.
    onKeyDown: (event: { key: string } & Parameters<typeof onPress>[0]) => {
      if (event.key === 'Enter') onPress(event);
    },
  } as const;
  return { isPressed, handlers };
}
