import { NavigationContainer } from '@react-navigation/native';
import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { memo, useEffect, useState } from 'react';
import type { ComponentProps, ReactNode } from 'react';
import { LogBox } from 'react-native';

import type { RouteName } from '@/base/ScreenProps';
import { detachInactiveScreens } from '@/base/statusBar';
import { _navigator, _navigatorPreviousRoute, NavigationService } from '@/navigation/NavigationService';
import type { RouteRecord } from '@/navigation/NavigationService';
import { returnToOpenRoute } from '@/navigation/returnToOpenRoute';
import { HandleScreenError } from '@/shared/pages/HandleScreenError';
import { onBackKey } from '@platform/onBackKey';
import { PressGuard } from '@platform/PressGuard';

import { getDefaultScreenOptions } from './getDefaultScreenOptions';
import { routes } from './routes';

const Stack = createStackNavigator();

// Parameters hold functions here; the navigation state is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

type Routes = readonly { key?: string; state?: { routes: Routes } }[];

const hasRoute = (routes: Routes, wanted: string): boolean =>
  routes.some(({ key, state }) => key === wanted || hasRoute(state?.routes ?? [], wanted));

/**
 * Whoever goes back just as a screen has slid in would see it return: the navigator takes the end of that slide for
 * a change of mind, and puts the closed route into the stack again. And a second press on "back", which a screen or
 * its dialog still takes while it slides away, would close the screen below too.
 */
function keepClosed<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  const { getStateForAction } = returnToOpenRoute(router);
  return {
    getStateForAction(state, action, options) {
      const { routes: next = [] } = (action.type === 'RESET' && action.payload) as Partial<NavigationState>;
      // Only a route that has been in the stack has a key of the navigator's own.
      const isReturn = next.some(
        ({ name, key }) => key?.startsWith(`${name}-`) && state.routes.every((open) => open.key !== key),
      );
      const isBack = action.type === 'GO_BACK' || action.type === 'POP';
      const isFromClosed = isBack && Boolean(action.source) && !hasRoute(state.routes, String(action.source));
      return isReturn || isFromClosed ? state : getStateForAction(state, action, options);
    },
  };
}

/** Stands round every screen: one that fails gives way alone, and hasty second presses reach none. */
const guardScreen = ({ children }: { children: ReactNode }) => (
  <>
    <HandleScreenError>{children}</HandleScreenError>
    <PressGuard />
  </>
);

type AppContainerProps = {
  /** Asked each time the navigator is mounted: it makes way for the update screen, and people sign in meanwhile. */
  getFirstRoute?: () => RouteName;
  /** The navigator stands on its first route and can be moved. */
  onReady?: () => void;
  onRouteChange: (previousRoute: RouteRecord | null, currentRoute?: RouteRecord) => void;
};

/** The root navigator: every screen of the application. Too much to be drawn again with what stands round it. */
export const AppContainer = memo(function AppContainer({
  getFirstRoute = () => 'Init',
  onReady,
  onRouteChange,
}: AppContainerProps) {
  const [firstRoute] = useState(getFirstRoute);

  const onStateChange = () => {
    const currentRoute = _navigator.getCurrentRoute();
    onRouteChange(_navigatorPreviousRoute.current, currentRoute);
    _navigatorPreviousRoute.current = currentRoute ?? null;
  };

  function begin() {
    if (firstRoute !== 'Init') onStateChange(); // the navigator doesn't report where it begins
    onReady?.();
  }

  // The navigator itself knows only the back key of phones, not the one that stands for it in the browser.
  useEffect(() => onBackKey(NavigationService.goBack), []);

  return (
    // A screen in a drawer can be reached by its own name.
    <NavigationContainer
      ref={_navigator}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={begin}
      onStateChange={onStateChange}
    >
      <Stack.Navigator
        initialRouteName={firstRoute}
        detachInactiveScreens={detachInactiveScreens}
        UNSTABLE_router={keepClosed}
        screenLayout={guardScreen}
        screenOptions={({ navigation, route }) => getDefaultScreenOptions(navigation, route)}
      >
        {Object.entries(routes).map(([name, route]) => (
          // `RouteTable` has checked each name against its screen; in a loop the compiler loses sight of that.
          <Stack.Screen key={name} {...({ name, ...route } as ComponentProps<typeof Stack.Screen>)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
});
