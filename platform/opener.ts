import { AccessibilityInfo } from 'react-native';
import type { HostInstance } from 'react-native';

import type { Opener } from './opener.types';

const { sendAccessibilityEvent } = AccessibilityInfo;

// Phones don't tell where their screen reader is, but it is where it has just pressed something.
let pressed: HostInstance | undefined;

/** A screen reader finds nothing in a dialog that is still coming, and nothing beside one that is still going. */
const FADING_TIME = 300;
const moveReader = (view: HostInstance) => setTimeout(sendAccessibilityEvent, FADING_TIME, view, 'focus');

export const opener: Opener = {
  remember(press) {
    const view = press?.currentTarget;
    pressed = typeof view === 'object' ? view : undefined;
  },
  getWayBack() {
    const view = pressed;
    return () => view && moveReader(view);
  },
  enter({ parentElement }) {
    // An empty view is nothing to read: the reader takes the first thing in the dialog itself.
    if (parentElement) moveReader(parentElement as HostInstance);
  },
};
