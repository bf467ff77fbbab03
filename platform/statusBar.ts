/*
 * Keeps one entry in React Native's stack of bar styles for `setStyle`, and adds another for each
 * `push`. Later entries win, so a style set meanwhile shows once the pushed ones are gone.
 */
import { StatusBar } from 'react-native';

import type { StatusBar as StatusBarType } from './statusBar.types';

const barStyles = { light: 'light-content', dark: 'dark-content', default: 'default' } as const;

// The lowest entry: `StatusBar.setBarStyle` would overrule those that lie above it.
let ownEntry = StatusBar.pushStackEntry({});

export const statusBar: StatusBarType = {
  setStyle(style) {
    // Replacing gives a new entry, which the next call has to replace in turn.
    ownEntry = StatusBar.replaceStackEntry(ownEntry, { barStyle: barStyles[style], animated: true });
  },
  push(style) {
    const entry = StatusBar.pushStackEntry({ barStyle: barStyles[style], animated: true });
    return () => StatusBar.popStackEntry(entry);
  },
};
