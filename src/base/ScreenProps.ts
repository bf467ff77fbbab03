import type { DrawerScreenProps } from '@react-navigation/drawer';
import type { StackScreenProps } from '@react-navigation/stack';

/** Every route with its parameters, as the features declare them in their `routeParams.ts`. */
export type RouteParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};
export type RouteName = keyof RouteParams;

/** The screens beside the side menu. They lie inside the drawer routes, not in the root stack. */
export type InnerRouteName = 'Home' | 'RentStartStack' | 'RentGoingStack';

/** What a screen gets from the navigator. Beside the side menu, `navigation` can open it. */
export type ScreenProps<Name extends RouteName> = Name extends InnerRouteName
  ? DrawerScreenProps<RouteParams, Name>
  : StackScreenProps<RouteParams, Name>;
