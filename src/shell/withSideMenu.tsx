import { createDrawerNavigator } from '@react-navigation/drawer';
import type { DrawerNavigationOptions, DrawerScreenProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { InnerRouteName, RouteParams } from '@/base/ScreenProps';
import { HomeSideMenu } from '@/screens/Home/SideMenu/HomeSideMenu';
import { scaleHorizontal } from '@packages/scaling';

const Drawer = createDrawerNavigator<RouteParams>();

/** A drawer route: one screen beside the side menu. */
export const withSideMenu = <Name extends InnerRouteName>(
  name: Name,
  getComponent: () => ComponentType<DrawerScreenProps<RouteParams, Name>>,
) =>
  function ScreenWithDrawer() {
    return (
      <Drawer.Navigator screenOptions={options} drawerContent={(props) => <HomeSideMenu {...props} />}>
        <Drawer.Screen name={name} getComponent={getComponent} />
      </Drawer.Navigator>
    );
  };

const options: DrawerNavigationOptions = {
  headerShown: false,
  drawerPosition: 'left',
  drawerType: 'slide',
  drawerStyle: { width: scaleHorizontal(300) },
  overlayColor: `${APP_COLORS.BLACK}50`,
  sceneStyle: { backgroundColor: APP_COLORS.WHITE },
};
