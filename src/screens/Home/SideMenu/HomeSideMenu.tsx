import type { DrawerContentComponentProps } from '@react-navigation/drawer';

import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function HomeSideMenu(_props: DrawerContentComponentProps) {
  return <ScreenPlaceholder name="HomeSideMenu" />;
}
