import type { DrawerContentComponentProps } from '@react-navigation/drawer';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { useIsAtRest } from '@/shared/useIsAtRest';

/** The menu beside the home screen and the screens of a rent. The screen is seen first, so it is drawn first. */
export const HomeSideMenu = (props: DrawerContentComponentProps) =>
  useIsAtRest() && <SideMenuContent {...props} />;

const SideMenuContent = loadWhenDrawn(async () => (await import('./SideMenuContent')).SideMenuContent);
