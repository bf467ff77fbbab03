import '@platform/pressKeys';

import { useState } from 'react';
import type { TextProps } from 'react-native';

/** What a text needs to be pressed like everything else: it dims at once. */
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
  } as const;
  return { isPressed, handlers };
}
