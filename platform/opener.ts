import { AccessibilityInfo } from 'react-native';
import type { HostInstance } from 'react-native';

import type { Opener } from './opener.types';

// Phones don't tell where their screen reader is, but it is where it has just pressed something.
let pressed: HostInstance | undefined;

export const opener: Opener = {
  remember(press) {
    const view = press?.currentTarget;
    pressed = typeof view === 'object' ? view : undefined;
  },
  getWayBack() {
    const view = pressed;
    return () => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
};
