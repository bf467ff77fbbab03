import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';

import { afterInteractions } from '@platform/afterInteractions';

/** The menu beside the home screen and the screens of a rent. The screen is seen first, so it is drawn first. */
export function HomeSideMenu(props: DrawerContentComponentProps) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => afterInteractions(() => setIsDue(true)), []);
  if (!isDue) return null;

  const { SideMenuContent } = require('./SideMenuContent');
  return <SideMenuContent {...props} />;
}
