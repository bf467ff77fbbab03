import { StatusBar } from 'react-native';

import type { StatusBar as StatusBarType } from './statusBar.types';

const barStyles = { light: 'light-content', dark: 'dark-content', default: 'default' } as const;

export const statusBar: StatusBarType = {
  setStyle: (style) => StatusBar.setBarStyle(barStyles[style], true),
  push(style) {
    const entry = StatusBar.pushStackEntry({ barStyle: barStyles[style], animated: true });
    return () => StatusBar.popStackEntry(entry);
  },
};
