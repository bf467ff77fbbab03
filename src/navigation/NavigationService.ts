import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { NavigationAction, NavigationState, ParamListBase, Route } from '@react-navigation/native';

import type { RouteName, RouteParams } from '@/base/ScreenProps';

/** One mounted route. */
export type RouteRecord = Route<string>;
export type RouteItem = { [Name in RouteName]: { name: Name; params?: RouteParams[Name] } }[RouteName];

type NameAndParams<Name extends RouteName> = Name extends unknown
  ? undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]]
  : never;

/** A route and those above it, which becomes the focused one. */
type RouteList<Name extends RouteName = never> = [Name] extends [never]
  ? [name: string, params?: object, extraRoutes?: RouteItem[]]
  : [...NameAndParams<Name>, extraRoutes?: RouteItem[]];

/** The navigation container attaches itself here; until then every move is ignored. */
export const _navigator = createNavigationContainerRef<ParamListBase>();

/** The route that had the focus after the last move. */
export const _navigatorPreviousRoute: { current: RouteRecord | null } = { current: null };

const dispatch = (action: NavigationAction) => {
  if (_navigator.isReady()) _navigator.dispatch(action);
};

const stackOf = (name: string, params?: object, extraRoutes: RouteItem[] = []) => ({
  index: extraRoutes.length,
  routes: [{ name, params }, ...extraRoutes],
});

/** Moves between routes for code that is no screen. Each operation can also be handed on by itself. */
export const NavigationService = {
  navigate<Name extends RouteName>(...[name, params]: NameAndParams<Name>) {
    dispatch(CommonActions.navigate(name, params));
  },
  /** Tells whether there was a way back. */
  goBack() {
    const canGoBack = _navigator.isReady() && _navigator.canGoBack();
    if (canGoBack) _navigator.goBack();
    return canGoBack;
  },
  getState(): NavigationState | undefined {
    return _navigator.isReady() ? _navigator.getRootState() : undefined;
  },
  reset<Name extends RouteName>(...list: RouteList<Name>) {
    if (_navigator.isReady()) _navigator.reset(stackOf(...(list as RouteList)));
  },
  resetRoot<Name extends RouteName>(...list: RouteList<Name>) {
    if (_navigator.isReady()) _navigator.resetRoot(stackOf(...(list as RouteList)));
  },
  replace<Name extends RouteName>(...[name, params]: NameAndParams<Name>) {
    dispatch(StackActions.replace(name, params));
  },
  dispatch,
  makeNavigateAction<Name extends RouteName>(...[name, params]: NameAndParams<Name>) {
    return CommonActions.navigate(name, params);
  },
  makeResetRouteItem<Name extends RouteName>(...[name, params]: NameAndParams<Name>) {
    return { name, params } as RouteItem;
  },
  getPreviousRouteName() {
    return _navigatorPreviousRoute.current?.name;
  },
};
