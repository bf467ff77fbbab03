/*
 * Wraps one screen in a drawer navigator of its own, with the home side menu as the drawer. While
 * the drawer is open, the screen beside it is out of reach and a press guard is laid on top. Once
 * mounted and past its first interactions, the component also imports the other screens, and
 * ignores a failure to do so. Call `withSideMenu` outside of rendering: each call makes a new
 * component type, which React would mount afresh.
 */
import { createDrawerNavigator, getDrawerStatusFromState, useDrawerStatus } from '@react-navigation/drawer';
import type { DrawerNavigationOptions, DrawerScreenProps } from '@react-navigation/drawer';
import { useEffect } from 'react';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { emptyFunction } from '@/base/emptyFunctions';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import type { InnerRouteName, RouteParams } from '@/base/ScreenProps';
import { detachInactiveScreens } from '@/base/statusBar';
import { HomeSideMenu } from '@/screens/Home/SideMenu/HomeSideMenu';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { outOfReach } from '@packages/ui-kit/layers/outOfReach';
import { afterInteractions } from '@platform/afterInteractions';
import { PressGuard } from '@platform/PressGuard';

/**
 * Made once for all drawer routes; created during a render, it would be another navigator each
 * time and lose its state.
 */
const Drawer = createDrawerNavigator<RouteParams>();

/** A drawer route: one screen beside the side menu. */
export const withSideMenu = <Name extends InnerRouteName>(
  name: Name,
  Screen: ComponentType<DrawerScreenProps<RouteParams, Name>>,
) =>
  function ScreenWithDrawer() {
    const { getLocale } = useLocale();
    // Now the browser may fetch what else there is to open. Phones have it at hand.
    useEffect(() => afterInteractions(() => import('./everyScreen').catch(emptyFunction)), []);

    return (
      <Drawer.Navigator
        layout={guardFromHurry}
        detachInactiveScreens={detachInactiveScreens}
        screenLayout={({ children }) => <BesideMenu>{children}</BesideMenu>}
        screenOptions={{ ...options, overlayAccessibilityLabel: getLocale('close') }}
        drawerContent={(props) => <HomeSideMenu {...props} />}
      >
        <Drawer.Screen name={name} component={Screen} />
      </Drawer.Navigator>
    );
  };

/** Out of reach while the menu is open. */
function BesideMenu({ children }: { children: ReactNode }) {
  // The status comes from the drawer's context, so this has to be rendered inside the navigator,
  // which `screenLayout` sees to.
  const isMenuOpen = useDrawerStatus() === 'open';
  return (
    <View collapsable={false} style={commonStyles.fill} {...(isMenuOpen && outOfReach)}>
      {children}
    </View>
  );
}

/** The second of two quick presses on the menu's button would close the menu. */
const guardFromHurry: ComponentProps<typeof Drawer.Navigator>['layout'] = ({ state, children }) => (
  <>
    {children}
    {getDrawerStatusFromState(state) === 'open' && <PressGuard />}
  </>
);

/**
 * These stay the same for every drawer; the overlay's label depends on the language, and is added
 * at each render.
 */
const options: DrawerNavigationOptions = {
  headerShown: false,
  drawerPosition: 'left',
  drawerType: 'slide',
  drawerStyle: { width: scaleHorizontal(300) },
  overlayColor: `${APP_COLORS.BLACK}50`,
  sceneStyle: { backgroundColor: APP_COLORS.WHITE },
};
